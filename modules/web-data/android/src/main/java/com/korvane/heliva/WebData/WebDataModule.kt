package com.korvane.heliva.WebData

import android.webkit.CookieManager
import android.webkit.WebStorage
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

class WebDataModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("WebData")

    AsyncFunction("clear") {
      WebStorage.getInstance().deleteAllData()
      CookieManager.getInstance().run {
        removeAllCookies(null)
        // Cookies are written to the disk now and then: those removed would be back if the app ended first.
        flush()
      }
    }
  }
}
