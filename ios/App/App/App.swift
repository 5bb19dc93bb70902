import Capacitor
import SwiftUI

@main
struct OwnerApp: App {
    @UIApplicationDelegateAdaptor(AppDelegate.self) var appDelegate

    var body: some Scene {
        WindowGroup {
            WebPart()
                .ignoresSafeArea()
                .onOpenURL { SceneDelegateProxy.shared.handle(openURL: $0) }
                .onContinueUserActivity(NSUserActivityTypeBrowsingWeb) {
                    SceneDelegateProxy.shared.handle(userActivity: $0)
                }
        }
    }
}

struct WebPart: UIViewControllerRepresentable {
    func makeUIViewController(context: Context) -> WebPartController { WebPartController() }

    func updateUIViewController(_ controller: WebPartController, context: Context) {}
}

class WebPartController: CAPBridgeViewController {
    override func capacitorDidLoad() {
        bridge?.registerPluginInstance(BackendHttp())
    }
}
