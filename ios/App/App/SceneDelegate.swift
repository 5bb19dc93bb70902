import Capacitor
import FBSDKCoreKit
import UIKit

/// Fills the window with the web part, which then decides by itself on the status bar and the orientations.
class SceneDelegate: UIResponder, UIWindowSceneDelegate {
    var window: UIWindow?

    func scene(_ scene: UIScene, willConnectTo session: UISceneSession, options: UIScene.ConnectionOptions) {
        guard let scene = scene as? UIWindowScene else { return }
        window = UIWindow(windowScene: scene)
        // A message may start the app before the phone is unlocked, when all that it keeps seems to be gone.
        if UIApplication.shared.isProtectedDataAvailable { startWebPart() }
        options.userActivities.forEach { self.scene(scene, continue: $0) }
    }

    func sceneWillEnterForeground(_ scene: UIScene) {
        startWebPart()
    }

    private func startWebPart() {
        guard let window, window.rootViewController == nil else { return }
        window.rootViewController = WebPartController()
        window.makeKeyAndVisible()
    }

    /// The links of the app's site.
    func scene(_ scene: UIScene, continue activity: NSUserActivity) {
        SceneDelegateProxy.shared.handle(userActivity: activity, scene: scene)
    }

    /// Links with a scheme only bring the user back from signing in. The web part never gets them: any app may send one.
    func scene(_ scene: UIScene, openURLContexts contexts: Set<UIOpenURLContext>) {
        guard AppDelegate.knowsFacebook else { return }
        for context in contexts {
            let options = context.options
            _ = ApplicationDelegate.shared.application(
                .shared, open: context.url, sourceApplication: options.sourceApplication, annotation: options.annotation)
        }
    }
}

class WebPartController: CAPBridgeViewController {
    /// Capacitor takes "any" for none, which would end the app.
    override var supportedInterfaceOrientations: UIInterfaceOrientationMask {
        let allowed = super.supportedInterfaceOrientations
        return allowed.isEmpty ? .all : allowed
    }

    override func capacitorDidLoad() {
        guard let bridge else { return }
        bridge.registerPluginInstance(BackendHttp())
        (UIApplication.shared.delegate as? AppDelegate)?.handOverTaps(to: bridge.notificationRouter)
    }
}
