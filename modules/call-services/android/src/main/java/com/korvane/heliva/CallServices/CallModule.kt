package com.korvane.heliva.CallServices

import android.content.Intent
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

class CallModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("CallModule")

    // An app in front opens the window itself where the user has refused the notification that would.
    Function("showFullScreenActivity") {
      appContext.reactContext?.let { context ->
        val intent = Intent(context, FullScreenActivity::class.java)
        context.startActivity(intent.addFlags(Intent.FLAG_ACTIVITY_NEW_TASK))
      }
    }

    Function("finishFullScreenActivity") { CallActivity.finishAll(FullScreenActivity::class.java) }

    // The call is not one of the system's, so declining it leaves only its window to close.
    Function("rejectCall") { CallActivity.finishAll(FullScreenActivity::class.java) }

    Function("stopPermissionActivity") { CallActivity.finishAll(PermissionActivity::class.java) }

    var isCallInFront = false
    OnActivityEntersForeground {
      val wasCallInFront = isCallInFront
      isCallInFront = appContext.currentActivity is CallActivity
      if (wasCallInFront && !isCallInFront) registerPicker()
    }
  }

  /**
   * The picture picker works through the app's first window, and is lost as that closes. With the app closed, that is
   * the window of the call that rings, so the next one registers it again.
   */
  private fun registerPicker() = appContext.registry.getModuleHolder("ExponentImagePicker")?.registerContracts()
}
