package app.marsolv.smscode

import android.content.BroadcastReceiver
import android.content.Context
import android.content.Intent
import android.content.IntentFilter
import androidx.core.content.ContextCompat
import com.google.android.gms.auth.api.phone.SmsRetriever
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

private const val ON_MESSAGE = "onMessage"

/** Hands over the text messages that end in this app's hash. They hold codes, so nothing here logs. */
class SmsCodeModule : Module() {
  private var registeredWith: Context? = null

  private val receiver = object : BroadcastReceiver() {
    override fun onReceive(context: Context, intent: Intent) {
      // A wait that has run out after five minutes comes without a message.
      val message = intent.getStringExtra(SmsRetriever.EXTRA_SMS_MESSAGE) ?: return
      sendEvent(ON_MESSAGE, mapOf("message" to message))
    }
  }

  override fun definition() = ModuleDefinition {
    Name("SmsCode")
    Events(ON_MESSAGE)
    Function("awaitMessage") { awaitMessage() }
    OnDestroy { unregister() }
  }

  /** Without Google's services no message arrives, and the code is typed in. */
  private fun awaitMessage() {
    val context = appContext.reactContext?.applicationContext ?: return
    if (registeredWith == null) {
      // Only Google's services hold this permission: no other app can slip a code in.
      val filter = IntentFilter(SmsRetriever.SMS_RETRIEVED_ACTION)
      ContextCompat.registerReceiver(
        context, receiver, filter, SmsRetriever.SEND_PERMISSION, null, ContextCompat.RECEIVER_EXPORTED
      )
      registeredWith = context
    }
    SmsRetriever.getClient(context).startSmsRetriever()
  }

  private fun unregister() {
    registeredWith?.unregisterReceiver(receiver)
    registeredWith = null
  }
}
