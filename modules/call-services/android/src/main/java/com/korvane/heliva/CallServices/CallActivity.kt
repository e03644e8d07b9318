package com.korvane.heliva.CallServices

import android.app.KeyguardManager
import android.content.Intent
import android.os.Build
import android.os.Bundle
import android.view.WindowManager
import com.facebook.react.ReactActivity
import com.facebook.react.ReactActivityDelegate
import com.facebook.react.defaults.DefaultReactActivityDelegate
import java.util.concurrent.CopyOnWriteArraySet

/** Shows one of the app's root components in a window of its own. */
abstract class CallActivity(private val rootComponent: String) : ReactActivity() {
  // ReactActivity asks for its delegate before `rootComponent` is set, so the name is read later.
  override fun createReactActivityDelegate(): ReactActivityDelegate =
    object : DefaultReactActivityDelegate(this, "", true) {
      override fun getMainComponentName(): String = rootComponent

      // All windows share one set of scripts, which would go back in the app's own window instead of closing this one.
      override fun onBackPressed(): Boolean = false

      // By default this tells the views of all windows that they are over, and would end a payment page or a call beneath.
      override fun onDestroy() {
        reactDelegate?.unloadApp()
      }
    }

  override fun onCreate(savedInstanceState: Bundle?) {
    super.onCreate(null)
    showing.add(this)
    window.addFlags(WindowManager.LayoutParams.FLAG_KEEP_SCREEN_ON)
  }

  override fun onDestroy() {
    showing.remove(this)
    super.onDestroy()
  }

  companion object {
    private val showing = CopyOnWriteArraySet<CallActivity>()

    /** Does nothing when no activity of this kind shows. */
    fun finishAll(kind: Class<out CallActivity>) {
      for (activity in showing) {
        if (kind.isInstance(activity)) activity.runOnUiThread { activity.finishAndRemoveTask() }
      }
    }
  }
}

/** Rings over the lock screen, too. */
class FullScreenActivity : CallActivity("full_screen") {
  override fun onCreate(savedInstanceState: Bundle?) {
    super.onCreate(savedInstanceState)
    if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.O_MR1) {
      setShowWhenLocked(true)
      setTurnScreenOn(true)
    } else {
      @Suppress("DEPRECATION")
      window.addFlags(
        WindowManager.LayoutParams.FLAG_SHOW_WHEN_LOCKED or WindowManager.LayoutParams.FLAG_TURN_SCREEN_ON
      )
    }
  }

  /** What a call opens lies under the lock screen, so the patient is asked to unlock the phone first. */
  override fun startActivity(intent: Intent?, options: Bundle?) {
    if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.O) {
      getSystemService(KeyguardManager::class.java).requestDismissKeyguard(this, null)
    }
    super.startActivity(intent, options)
  }
}

/** Stays under the lock screen, as it also shows medical records. */
class PermissionActivity : CallActivity("permission_screen")
