package com.corvane.hestral.linecheck

import android.app.Application
import android.content.Context
import com.facebook.react.modules.network.OkHttpClientProvider
import expo.modules.core.interfaces.ApplicationLifecycleListener
import expo.modules.core.interfaces.Package
import java.net.SocketException
import java.util.concurrent.TimeUnit
import okhttp3.ConnectionPool
import okhttp3.Interceptor
import okhttp3.Response

/**
 * All requests to the cloud but photos share one line. It can die without a word, as when a router starts anew, and
 * Android notices that after up to 16 minutes, in which every request waits in vain. So the line is asked every 10 s
 * whether it lives, and one that doesn't answer is replaced.
 */
class LineCheckPackage : Package, ApplicationLifecycleListener {
  override fun createApplicationLifecycleListeners(context: Context) = listOf(this)

  /** Comes before React Native makes its first client. */
  override fun onCreate(application: Application) {
    // Its own clients open one each, though only one may write to these files.
    val cache by lazy { OkHttpClientProvider.createClientBuilder(application).build().cache }
    OkHttpClientProvider.setOkHttpClientFactory {
      val client =
        OkHttpClientProvider.createClientBuilder()
          .cache(cache)
          .pingInterval(10, TimeUnit.SECONDS)
          // An idle line is asked, too, which keeps the phone's radio awake.
          .connectionPool(ConnectionPool(5, 45, TimeUnit.SECONDS))
          .addNetworkInterceptor { keepQueueShort(it) }
          .build()
      val uploads = UploadLine(client)
      client.newBuilder().addInterceptor(uploads).eventListener(uploads).build()
    }
  }
}

/** Nothing overtakes what lies in the phone's send buffer, and on a slow line a full one takes minutes to empty. */
private fun keepQueueShort(chain: Interceptor.Chain): Response {
  try {
    chain.connection()?.socket()?.run {
      tcpNoDelay = true
      sendBufferSize = 32 * 1024
    }
  } catch (closed: SocketException) {
    // The request finds that out by itself.
  }
  return chain.proceed(chain.request())
}
