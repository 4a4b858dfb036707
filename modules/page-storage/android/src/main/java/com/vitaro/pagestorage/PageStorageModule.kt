package com.vitaro.pagestorage

import android.webkit.WebStorage
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** What the web pages that the app shows have stored. No package lets an app drop it. */
class PageStorageModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("PageStorage")

    AsyncFunction("clear") {
      WebStorage.getInstance().deleteAllData()
    }.runOnQueue(Queues.MAIN)
  }
}
