package com.q7n.ownerapp

import android.util.Log
import com.getcapacitor.JSObject
import com.getcapacitor.Plugin
import com.getcapacitor.PluginCall
import com.getcapacitor.PluginMethod
import com.getcapacitor.annotation.CapacitorPlugin
import java.io.File
import java.io.InputStream
import java.net.CookieHandler
import java.net.HttpURLConnection
import java.net.SocketTimeoutException
import java.net.URL
import java.security.KeyStore
import java.util.concurrent.Executors
import java.util.concurrent.TimeUnit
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
    private val stalls = Executors.newSingleThreadScheduledExecutor()
    private val backendHost by lazy { textOf("client.host") }
    private val sockets by lazy { socketsWithCertificate() }

    /** Headers by the address that asks for them. */
    private val serviceKeys by lazy { JSONObject(textOf("keys.json") ?: "{}") }

    /** Capacitor would keep the session with the cookies of the web view, where it is neither encrypted nor forgotten. */
    override fun load() = CookieHandler.setDefault(null)

    @PluginMethod
    fun send(call: PluginCall) = requests.execute {
        try {
            call.resolve(answerTo(call, URL(call.getString("url")), call.getString("method")))
        } catch (error: SocketTimeoutException) {
            call.reject(error.message, "timeout")
        } catch (error: Exception) {
            call.reject(error.message, "connection")
        }
    }

    private fun answerTo(call: PluginCall, url: URL, method: String?, redirectsLeft: Int = 5): JSObject {
        val connection = url.openConnection() as HttpURLConnection
        try {
            if (connection is HttpsURLConnection && url.host.equals(backendHost, ignoreCase = true)) {
                sockets?.let { connection.sslSocketFactory = it }
            }
            connection.requestMethod = method
            connection.connectTimeout = TIME_ALLOWED
            connection.readTimeout = TIME_ALLOWED
            connection.useCaches = false
            connection.instanceFollowRedirects = false
            for (headers in listOfNotNull(call.getObject("headers"), serviceKeys.optJSONObject(url.toString()))) {
                for (name in headers.keys()) connection.setRequestProperty(name, headers.getString(name))
            }
            if (method != "GET") sendBody(connection, call)

            val status = connection.responseCode
            val next = connection.getHeaderField("location")?.takeIf { status in 300..399 }?.let { URL(url, it) }
            // Another host would get the session or the key of a service: the redirect is then the answer.
            if (next != null && isSameHost(next, url) && redirectsLeft > 0) {
                // As browsers do it. Any other change has to arrive as what it is.
                val isAnswerElsewhere = status == 303 || (status < 303 && method == "POST")
                return answerTo(call, next, if (isAnswerElsewhere) "GET" else method, redirectsLeft - 1)
            }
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

    private fun isSameHost(one: URL, other: URL) =
        one.protocol == other.protocol && one.host.equals(other.host, ignoreCase = true)

    /** A text, or a file of the app's cache. Tells how much of a file has been sent. */
    private fun sendBody(connection: HttpURLConnection, call: PluginCall) {
        val name = call.getString("file")
        if (name != null) {
            val file = File(context.cacheDir, name)
            sendBody(connection, file.inputStream(), file.length()) { sent ->
                notifyListeners("sent", JSObject().put("file", name).put("share", sent.toDouble() / file.length()))
            }
        } else {
            val text = call.getString("body").orEmpty().toByteArray()
            sendBody(connection, text.inputStream(), text.size.toLong()) {}
        }
    }

    /** In pieces, since only connecting and reading have a limit of their own. */
    private fun sendBody(connection: HttpURLConnection, body: InputStream, size: Long, onSent: (Long) -> Unit) {
        connection.doOutput = true
        // Otherwise a request whose answer is lost may be sent twice.
        connection.setFixedLengthStreamingMode(size)
        val piece = ByteArray(64 * 1024)
        var sent = 0L
        connection.outputStream.use { output ->
            body.use {
                while (true) {
                    val length = body.read(piece)
                    if (length < 0) break
                    endIfStalled(connection) {
                        output.write(piece, 0, length)
                        output.flush()
                    }
                    sent += length
                    onSent(sent)
                }
            }
        }
    }

    private fun endIfStalled(connection: HttpURLConnection, step: () -> Unit) {
        val end = stalls.schedule(connection::disconnect, TIME_ALLOWED.toLong(), TimeUnit.MILLISECONDS)
        try {
            step()
        } finally {
            end.cancel(false)
            if (end.getDelay(TimeUnit.MILLISECONDS) <= 0) throw SocketTimeoutException("Nothing more was sent.")
        }
    }

    /** The certificate that `npm run phone` has put beside the web part, if the backend asks for one. */
    private fun socketsWithCertificate(): SSLSocketFactory? {
        val password = textOf("client.txt")?.toCharArray() ?: return null
        try {
            val certificates = KeyStore.getInstance("PKCS12")
            context.assets.open("client.p12").use { certificates.load(it, password) }
            val keys = KeyManagerFactory.getInstance(KeyManagerFactory.getDefaultAlgorithm())
            keys.init(certificates, password)
            return SSLContext.getInstance("TLS").apply { init(keys.keyManagers, null, null) }.socketFactory
        } catch (error: Exception) {
            Log.e("BackendHttp", "The client certificate can't be read", error)
            return null
        }
    }

    private fun textOf(asset: String): String? {
        val assets = context.assets
        if (asset !in assets.list("").orEmpty()) return null
        return assets.open(asset).use { it.bufferedReader().readText() }
    }
}
