package com.corvane.hestral.linecheck

import android.app.Application
import android.content.Context
import com.facebook.react.modules.network.OkHttpClientProvider
import expo.modules.core.interfaces.ApplicationLifecycleListener
import expo.modules.core.interfaces.Package
import java.util.concurrent.TimeUnit

/**
 * All requests to the cloud share one line. It can die without a word, as when a router starts anew, and Android notices
 * that after up to 16 minutes, in which every request waits in vain. So the line is asked every 10 s whether it lives, and
 * one that doesn't answer is replaced.
 */
class LineCheckPackage : Package, ApplicationLifecycleListener {
  override fun createApplicationLifecycleListeners(context: Context) = listOf(this)

  /** Comes before React Native makes its first client. */
  override fun onCreate(application: Application) {
    // Its own clients open one each, though only one may write to these files.
    val cache by lazy { OkHttpClientProvider.createClientBuilder(application).build().cache }
    OkHttpClientProvider.setOkHttpClientFactory {
      OkHttpClientProvider.createClientBuilder().cache(cache).pingInterval(10, TimeUnit.SECONDS).build()
    }
  }
}
