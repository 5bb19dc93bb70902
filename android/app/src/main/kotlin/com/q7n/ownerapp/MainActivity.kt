package com.q7n.ownerapp

import android.content.Intent
import android.os.Bundle
import androidx.activity.enableEdgeToEdge
import androidx.core.splashscreen.SplashScreen.Companion.installSplashScreen
import com.getcapacitor.BridgeActivity
import ee.forgr.capacitor.social.login.GoogleProvider
import ee.forgr.capacitor.social.login.SocialLoginPlugin

class MainActivity : BridgeActivity() {
    override fun onCreate(savedInstanceState: Bundle?) {
        val splash = installSplashScreen()
        registerPlugin(BackendHttp::class.java)
        registerPlugin(LetterSize::class.java)
        // Android hands over the link or the notice that once started the app whenever it brings the app back.
        val isBack = savedInstanceState != null || intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
        if (isBack) intent = Intent(Intent.ACTION_MAIN)
        super.onCreate(savedInstanceState)
        enableEdgeToEdge()
        splash.setKeepOnScreenCondition { bridge != null && bridge.webView.progress < 100 }
    }

    /** Google may ask once more after the sign-in. Its plugin hears of the answer only from here. */
    override fun onActivityResult(requestCode: Int, resultCode: Int, data: Intent?) {
        super.onActivityResult(requestCode, resultCode, data)
        val ofGoogle = GoogleProvider.REQUEST_AUTHORIZE_GOOGLE_MIN until GoogleProvider.REQUEST_AUTHORIZE_GOOGLE_MAX
        if (requestCode !in ofGoogle) return
        val plugin = bridge?.getPlugin("SocialLogin")?.instance as? SocialLoginPlugin
        plugin?.handleGoogleLoginIntent(requestCode, data)
    }
}
