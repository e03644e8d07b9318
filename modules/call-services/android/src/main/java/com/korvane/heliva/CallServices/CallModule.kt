package com.korvane.heliva.CallServices

import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

class CallModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("CallModule")

    Function("finishFullScreenActivity") { CallActivity.finishAll(FullScreenActivity::class.java) }

    // The call is not one of the system's, so declining it leaves only its window to close.
    Function("rejectCall") { CallActivity.finishAll(FullScreenActivity::class.java) }

    Function("stopPermissionActivity") { CallActivity.finishAll(PermissionActivity::class.java) }
  }
}
