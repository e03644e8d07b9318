package com.korvane.heliva.CallServices

import android.app.Activity
import android.app.Application
import android.content.Context
import android.os.Bundle
import com.facebook.react.ReactActivity
import expo.modules.core.interfaces.ApplicationLifecycleListener
import expo.modules.core.interfaces.Package

/** Expo finds this by its name, and starts it with the app. */
class WindowsPackage : Package {
  override fun createApplicationLifecycleListeners(context: Context): List<ApplicationLifecycleListener> =
    listOf(WindowsInFront)
}

/**
 * React Native knows one window at a time, the last that came to the front. It stops drawing when that one pauses, and ends
 * the app when another does. In split screen a call's window and the app's own are in front together, so it is told of the
 * one that pauses just before, and of the one that stays right after.
 */
private object WindowsInFront : ApplicationLifecycleListener, Application.ActivityLifecycleCallbacks {
  private val windows = mutableListOf<ReactActivity>()

  override fun onCreate(application: Application) = application.registerActivityLifecycleCallbacks(this)

  override fun onActivityResumed(activity: Activity) {
    if (activity is ReactActivity) windows.add(activity)
  }

  /** Runs before React Native hears of the pause. */
  override fun onActivityPaused(activity: Activity) {
    if (activity is ReactActivity) activity.reactDelegate?.onHostResume()
    windows.remove(activity)
  }

  override fun onActivityPostPaused(activity: Activity) {
    windows.lastOrNull()?.reactDelegate?.onHostResume()
  }

  override fun onActivityCreated(activity: Activity, savedInstanceState: Bundle?) = Unit
  override fun onActivityStarted(activity: Activity) = Unit
  override fun onActivityStopped(activity: Activity) = Unit
  override fun onActivitySaveInstanceState(activity: Activity, outState: Bundle) = Unit
  override fun onActivityDestroyed(activity: Activity) = Unit
}
