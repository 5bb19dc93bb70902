import Capacitor
import Foundation
import UIKit

/// Sends the requests of the app. Other than Capacitor's own HTTP plugin, it presents the client certificate and the keys
/// of outside services, keeps no cookies, and takes a long body from a file.
@objc(BackendHttp)
class BackendHttp: CAPInstancePlugin, CAPBridgedPlugin {
    let identifier = "BackendHttp"
    let jsName = "BackendHttp"
    let pluginMethods: [CAPPluginMethod] = [CAPPluginMethod(name: "send", returnType: CAPPluginReturnPromise)]

    private lazy var certificate = clientCertificate()
    private lazy var backendHost = textOf("client", "host")

    /// Headers by the address that asks for them.
    private lazy var serviceKeys: [String: [String: String]] = {
        guard let file = Bundle.main.url(forResource: "keys", withExtension: "json"),
              let text = try? Data(contentsOf: file)
        else { return [:] }
        return (try? JSONDecoder().decode([String: [String: String]].self, from: text)) ?? [:]
    }()

    private var uploads = 0

    private lazy var session: URLSession = {
        let settings = URLSessionConfiguration.ephemeral
        settings.httpCookieStorage = nil
        settings.httpShouldSetCookies = false
        settings.urlCache = nil
        settings.timeoutIntervalForRequest = 60
        return URLSession(configuration: settings, delegate: self, delegateQueue: nil)
    }()

    @objc func send(_ call: CAPPluginCall) {
        guard let url = URL(string: call.getString("url", "")) else {
            return call.reject("This is no address.", "connection")
        }
        var request = URLRequest(url: url)
        request.httpMethod = call.getString("method")
        for (name, value) in call.getObject("headers", [:]) {
            request.setValue(value as? String, forHTTPHeaderField: name)
        }
        for (name, value) in serviceKeys[url.absoluteString] ?? [:] {
            request.setValue(value, forHTTPHeaderField: name)
        }
        if let file = call.getString("file") {
            let cache = FileManager.default.urls(for: .cachesDirectory, in: .userDomainMask)[0]
            countUploads(by: 1)
            let task = session.uploadTask(with: request, fromFile: cache.appendingPathComponent(file)) {
                self.countUploads(by: -1)
                self.answer(call, $0, $1, $2)
            }
            task.taskDescription = file
            task.resume()
        } else {
            request.httpBody = call.getString("body")?.data(using: .utf8)
            session.dataTask(with: request) { self.answer(call, $0, $1, $2) }.resume()
        }
    }

    /// An iPhone that locks itself breaks them off.
    private func countUploads(by change: Int) {
        Task { @MainActor in
            uploads += change
            UIApplication.shared.isIdleTimerDisabled = uploads > 0
        }
    }

    private func answer(_ call: CAPPluginCall, _ body: Data?, _ response: URLResponse?, _ error: Error?) {
        guard error == nil, let reply = response as? HTTPURLResponse else {
            let isLate = (error as? URLError)?.code == .timedOut
            return call.reject(error?.localizedDescription ?? "", isLate ? "timeout" : "connection")
        }
        var result: JSObject = [
            "status": reply.statusCode,
            "statusText": HTTPURLResponse.localizedString(forStatusCode: reply.statusCode),
            "body": String(decoding: body ?? Data(), as: UTF8.self)
        ]
        result["setCookie"] = reply.value(forHTTPHeaderField: "Set-Cookie")
        call.resolve(result)
    }

    /// The certificate that `npm run phone` has put beside the brand's settings, if the backend asks for one.
    private func clientCertificate() -> URLCredential? {
        guard let file = Bundle.main.url(forResource: "client", withExtension: "p12"),
              let bundle = try? Data(contentsOf: file),
              let password = textOf("client", "txt")
        else { return nil }
        var items: CFArray?
        let status = SecPKCS12Import(bundle as CFData, [kSecImportExportPassphrase: password] as CFDictionary, &items)
        guard let item = (items as? [[String: Any]])?.first, let identity = item[kSecImportItemIdentity as String] else {
            let reason = SecCopyErrorMessageString(status, nil) as String? ?? "it holds no key"
            NSLog("The client certificate can't be read: %@ (%d)", reason, status)
            return nil
        }
        // The first one is its own. The others lead to an authority that the backend knows.
        let chain = item[kSecImportItemCertChain as String] as? [Any] ?? []
        return URLCredential(
            identity: identity as! SecIdentity, certificates: Array(chain.dropFirst()), persistence: .forSession)
    }

    private func textOf(_ name: String, _ type: String) -> String? {
        Bundle.main.url(forResource: name, withExtension: type).flatMap { try? String(contentsOf: $0, encoding: .utf8) }
    }
}

extension BackendHttp: URLSessionTaskDelegate {
    func urlSession(
        _ session: URLSession,
        didReceive challenge: URLAuthenticationChallenge,
        completionHandler: @escaping (URLSession.AuthChallengeDisposition, URLCredential?) -> Void
    ) {
        let asker = challenge.protectionSpace
        let asksWhoWeAre = asker.authenticationMethod == NSURLAuthenticationMethodClientCertificate
        if asksWhoWeAre, asker.host.lowercased() == backendHost, let certificate {
            completionHandler(.useCredential, certificate)
        } else {
            completionHandler(.performDefaultHandling, nil)
        }
    }

    /// Another host would get the session or the key of a service: the redirect is then the answer.
    func urlSession(
        _ session: URLSession,
        task: URLSessionTask,
        willPerformHTTPRedirection response: HTTPURLResponse,
        newRequest request: URLRequest,
        completionHandler: @escaping (URLRequest?) -> Void
    ) {
        let (start, next) = (task.originalRequest?.url, request.url)
        let isSameHost = next?.host?.lowercased() == start?.host?.lowercased() && next?.scheme == start?.scheme
        completionHandler(isSameHost ? request : nil)
    }

    /// Tells how much of a file has been sent.
    func urlSession(
        _ session: URLSession,
        task: URLSessionTask,
        didSendBodyData bytesSent: Int64,
        totalBytesSent: Int64,
        totalBytesExpectedToSend: Int64
    ) {
        guard let file = task.taskDescription else { return }
        let share = Double(totalBytesSent) / Double(totalBytesExpectedToSend)
        notifyListeners("sent", data: ["file": file, "share": share])
    }
}
