import Capacitor
import FBSDKCoreKit
import UIKit
import UserNotifications

@main
class AppDelegate: UIResponder, UIApplicationDelegate {
    /// Without an id, Facebook's library would end the app.
    static let knowsFacebook = (Bundle.main.infoDictionary?["FacebookAppID"] as? String)?.isEmpty == false

    private var tappedNotices: [UNNotificationResponse] = []

    func application(
        _ application: UIApplication,
        didFinishLaunchingWithOptions options: [UIApplication.LaunchOptionsKey: Any]?
    ) -> Bool {
        // Later would be too late for the tap that has started the app.
        UNUserNotificationCenter.current().delegate = self
        keepStateOutOfBackups()
        if Self.knowsFacebook {
            ApplicationDelegate.shared.application(application, didFinishLaunchingWithOptions: options)
        }
        return true
    }

    /// The states of the web part name the user and his vehicles, and a backup may be kept in the clear.
    private func keepStateOutOfBackups() {
        let library = FileManager.default.urls(for: .libraryDirectory, in: .userDomainMask)[0]
        var folder = library.appendingPathComponent("app_state", isDirectory: true)
        var values = URLResourceValues()
        values.isExcludedFromBackup = true
        try? FileManager.default.createDirectory(at: folder, withIntermediateDirectories: true)
        try? folder.setResourceValues(values)
    }

    // The plugin for messages listens to these three.

    func application(_ application: UIApplication, didRegisterForRemoteNotificationsWithDeviceToken token: Data) {
        NotificationCenter.default.post(name: .capacitorDidRegisterForRemoteNotifications, object: token)
    }

    func application(_ application: UIApplication, didFailToRegisterForRemoteNotificationsWithError error: Error) {
        NotificationCenter.default.post(name: .capacitorDidFailToRegisterForRemoteNotifications, object: error)
    }

    func application(
        _ application: UIApplication,
        didReceiveRemoteNotification message: [AnyHashable: Any],
        fetchCompletionHandler completion: @escaping (UIBackgroundFetchResult) -> Void
    ) {
        NotificationCenter.default.post(
            name: Notification.Name("didReceiveRemoteNotification"), object: nil, userInfo: message)
        // The plugin never calls it, and iOS stops waking an app that doesn't answer.
        completion(.newData)
    }
}

/// Capacitor hears of notices as soon as there is a web part. Until then their taps are kept.
extension AppDelegate: UNUserNotificationCenterDelegate {
    func userNotificationCenter(
        _ center: UNUserNotificationCenter,
        didReceive tap: UNNotificationResponse,
        withCompletionHandler completion: @escaping () -> Void
    ) {
        tappedNotices.append(tap)
        completion()
    }

    func handOverTaps(to router: NotificationRouter) {
        for tap in tappedNotices {
            router.userNotificationCenter(.current(), didReceive: tap) {}
        }
        tappedNotices = []
    }
}
