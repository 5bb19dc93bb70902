package com.q7n.ownerapp

import android.content.Intent
import android.os.Bundle
import androidx.activity.enableEdgeToEdge
import androidx.core.splashscreen.SplashScreen.Companion.installSplashScreen
import com.getcapacitor.BridgeActivity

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
}
