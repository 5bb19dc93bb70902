package com.q7n.ownerapp

import android.app.Notification
import android.app.NotificationManager
import android.app.PendingIntent
import com.google.firebase.messaging.RemoteMessage
import io.capawesome.capacitorjs.plugins.firebase.messaging.FirebaseMessagingPlugin
import io.capawesome.capacitorjs.plugins.firebase.messaging.MessagingService
import java.io.File
import org.json.JSONObject

private const val NOTICE_ID = 1123

/** Shows messages of nothing but data while the app is closed. When it is open, its web part gets them. */
class MessageService : MessagingService() {
    override fun onMessageReceived(message: RemoteMessage) {
        val isSilent = message.data["type"]?.trim().equals("document_verification", ignoreCase = true)
        val isOpen = FirebaseMessagingPlugin.staticBridge?.activity?.isDestroyed == false
        if (isOpen) super.onMessageReceived(message)
        else if (!isSilent && isUserSignedIn()) show(message)
    }

    private fun show(message: RemoteMessage) {
        val start = packageManager.getLaunchIntentForPackage(packageName) ?: return
        // By this the plugin knows the tap on a message, also on those that Firebase shows.
        start.putExtra("google.message_id", message.messageId.orEmpty())
        for ((name, value) in message.data) start.putExtra(name, value)
        val flags = PendingIntent.FLAG_UPDATE_CURRENT or PendingIntent.FLAG_IMMUTABLE
        val notice = Notification.Builder(this, getString(R.string.notification_channel))
            .setSmallIcon(R.drawable.ic_notification_small)
            .setContentTitle(message.data["message_title"])
            .setContentIntent(PendingIntent.getActivity(this, NOTICE_ID, start, flags))
            .setAutoCancel(true)
            .build()
        getSystemService(NotificationManager::class.java).notify(NOTICE_ID, notice)
    }

    /** As the web part has written it down. */
    private fun isUserSignedIn(): Boolean {
        val user = File(filesDir, "app_state/UserDataCubituser_data_cubic.json")
        return user.exists() && JSONObject(user.readText()).optInt("loggedInID") > 0
    }
}
