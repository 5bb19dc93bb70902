package com.q7n.ownerapp

import com.getcapacitor.JSObject
import com.getcapacitor.Plugin
import com.getcapacitor.PluginCall
import com.getcapacitor.PluginMethod
import com.getcapacitor.annotation.CapacitorPlugin
import java.io.File
import java.net.CookieHandler
import java.net.HttpURLConnection
import java.net.SocketTimeoutException
import java.net.URL
import java.security.KeyStore
import java.util.concurrent.Executors
import javax.net.ssl.HttpsURLConnection
import javax.net.ssl.KeyManagerFactory
import javax.net.ssl.SSLContext
import javax.net.ssl.SSLSocketFactory
import org.json.JSONObject

private const val TIME_ALLOWED = 60_000

/**
 * Sends the requests of the app. Other than Capacitor's own HTTP plugin, it presents the client certificate and the keys
 * of outside services, keeps no cookies, and takes a long body from a file.
 */
@CapacitorPlugin(name = "BackendHttp")
class BackendHttp : Plugin() {
    private val requests = Executors.newCachedThreadPool()
    private val sockets by lazy { socketsWithCertificate() }

    /** Headers by the address that asks for them. */
    private val serviceKeys by lazy { JSONObject(textOf("keys.json") ?: "{}") }

    /** Capacitor would keep the session with the cookies of the web view, where it is neither encrypted nor forgotten. */
    override fun load() = CookieHandler.setDefault(null)

    @PluginMethod
    fun send(call: PluginCall) = requests.execute {
        try {
            call.resolve(answerTo(call))
        } catch (error: SocketTimeoutException) {
            call.reject(error.message, "timeout")
        } catch (error: Exception) {
            call.reject(error.message, "connection")
        }
    }

    private fun answerTo(call: PluginCall): JSObject {
        val address = call.getString("url")
        val connection = URL(address).openConnection() as HttpURLConnection
        try {
            if (connection is HttpsURLConnection) sockets?.let { connection.sslSocketFactory = it }
            connection.requestMethod = call.getString("method")
            connection.connectTimeout = TIME_ALLOWED
            connection.readTimeout = TIME_ALLOWED
            connection.useCaches = false
            for (headers in listOfNotNull(call.getObject("headers"), serviceKeys.optJSONObject(address))) {
                for (name in headers.keys()) connection.setRequestProperty(name, headers.getString(name))
            }

            val file = call.getString("file")
            if (file != null) sendFile(connection, file)
            else call.getString("body")?.let { sendText(connection, it) }

            val status = connection.responseCode
            val reply = if (status < 400) connection.inputStream else connection.errorStream
            val cookies = connection.headerFields.entries.find { it.key.equals("set-cookie", ignoreCase = true) }
            return JSObject()
                .put("status", status)
                .put("statusText", connection.responseMessage)
                .put("setCookie", cookies?.value?.first())
                .put("body", reply?.bufferedReader()?.use { it.readText() } ?: "")
        } finally {
            connection.disconnect()
        }
    }

    private fun sendText(connection: HttpURLConnection, text: String) {
        connection.doOutput = true
        connection.outputStream.use { it.write(text.toByteArray()) }
    }

    /** A file of the app's cache. Tells how much of it has been sent. */
    private fun sendFile(connection: HttpURLConnection, name: String) {
        val file = File(context.cacheDir, name)
        connection.doOutput = true
        connection.setFixedLengthStreamingMode(file.length())
        var sent = 0L
        connection.outputStream.use { output ->
            file.forEachBlock(64 * 1024) { block, size ->
                output.write(block, 0, size)
                sent += size
                notifyListeners("sent", JSObject().put("file", name).put("share", sent.toDouble() / file.length()))
            }
        }
    }

    /** The certificate that `npm run phone` has put beside the web part, if the backend asks for one. */
    private fun socketsWithCertificate(): SSLSocketFactory? {
        val password = textOf("client.txt")?.toCharArray() ?: return null
        val certificates = KeyStore.getInstance("PKCS12")
        context.assets.open("client.p12").use { certificates.load(it, password) }
        val keys = KeyManagerFactory.getInstance(KeyManagerFactory.getDefaultAlgorithm())
        keys.init(certificates, password)
        return SSLContext.getInstance("TLS").apply { init(keys.keyManagers, null, null) }.socketFactory
    }

    private fun textOf(asset: String): String? {
        val assets = context.assets
        if (asset !in assets.list("").orEmpty()) return null
        return assets.open(asset).use { it.bufferedReader().readText() }
    }
}
