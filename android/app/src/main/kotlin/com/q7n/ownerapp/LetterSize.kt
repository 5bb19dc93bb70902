package com.q7n.ownerapp

import android.content.res.Configuration
import com.getcapacitor.JSObject
import com.getcapacitor.Plugin
import com.getcapacitor.PluginCall
import com.getcapacitor.PluginMethod
import com.getcapacitor.annotation.CapacitorPlugin

/** Tells the page how large its user wants letters. A web view would enlarge them behind the back of the style sheets. */
@CapacitorPlugin(name = "LetterSize")
class LetterSize : Plugin() {
    override fun load() {
        bridge.webView.settings.textZoom = 100
    }

    /** A page may start anew, and Capacitor hands out a kept event only once. */
    @PluginMethod(returnType = PluginMethod.RETURN_NONE)
    override fun addListener(call: PluginCall) {
        super.addListener(call)
        tell(bridge.activity.resources.configuration)
    }

    override fun handleOnConfigurationChanged(newConfig: Configuration) = tell(newConfig)

    private fun tell(configuration: Configuration) =
        notifyListeners("changed", JSObject().put("scale", configuration.fontScale.toDouble()))
}
