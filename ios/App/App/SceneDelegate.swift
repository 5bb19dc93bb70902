import Capacitor
import UIKit

/// Fills the window with the web part, which then decides by itself on the status bar and the orientations.
class SceneDelegate: UIResponder, UIWindowSceneDelegate {
    var window: UIWindow?

    func scene(_ scene: UIScene, willConnectTo session: UISceneSession, options: UIScene.ConnectionOptions) {
        guard let scene = scene as? UIWindowScene else { return }
        let window = UIWindow(windowScene: scene)
        window.rootViewController = WebPartController()
        window.makeKeyAndVisible()
        self.window = window
        options.userActivities.forEach { self.scene(scene, continue: $0) }
    }

    /// Only links of the app's site get here. Those with a scheme, which any app may open, go no further than the scene.
    func scene(_ scene: UIScene, continue activity: NSUserActivity) {
        SceneDelegateProxy.shared.handle(userActivity: activity, scene: scene)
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
