package com.corvane.hestral.linecheck

import java.util.Collections
import java.util.WeakHashMap
import java.util.concurrent.TimeUnit
import okhttp3.Call
import okhttp3.EventListener
import okhttp3.Interceptor
import okhttp3.OkHttpClient
import okhttp3.Protocol
import okhttp3.RequestBody
import okhttp3.Response
import okio.AsyncTimeout
import okio.Buffer
import okio.BufferedSink
import okio.ForwardingSink
import okio.buffer

/** Photos get a line of their own: on the common one, everything else would wait behind them, its check too. */
internal class UploadLine(common: OkHttpClient) : EventListener(), Interceptor {
  private val client =
    common
      .newBuilder()
      .protocols(listOf(Protocol.HTTP_1_1))
      .readTimeout(60, TimeUnit.SECONDS)
      .addInterceptor { endWhenStuck(it) }
      .build()

  /** By the call that the app made, which is the one that it cancels. */
  private val uploads = Collections.synchronizedMap(WeakHashMap<Call, Call>())

  override fun intercept(chain: Interceptor.Chain): Response {
    val request = chain.request()
    if (request.body?.contentType()?.type != "multipart") return chain.proceed(request)
    val upload = client.newCall(request)
    uploads[chain.call()] = upload
    if (chain.call().isCanceled()) upload.cancel()
    return upload.execute()
  }

  override fun canceled(call: Call) {
    uploads[call]?.cancel()
  }
}

/**
 * Ends an upload that gets nowhere for a minute. The client's own write time-out would take leave of the server first,
 * which never ends on a dead line, and all other time-outs of the app would wait for it.
 */
private fun endWhenStuck(chain: Interceptor.Chain): Response {
  val patience =
    object : AsyncTimeout() {
      override fun timedOut() = chain.call().cancel()
    }
  patience.timeout(60, TimeUnit.SECONDS)
  val request = chain.request()
  val body =
    WatchedBody(request.body!!) {
      patience.exit()
      patience.enter()
    }
  patience.enter()
  try {
    return chain.proceed(request.newBuilder().method(request.method, body).build())
  } finally {
    patience.exit()
  }
}

private class WatchedBody(private val body: RequestBody, private val onStep: () -> Unit) : RequestBody() {
  override fun contentType() = body.contentType()

  override fun contentLength() = body.contentLength()

  override fun isOneShot() = body.isOneShot()

  override fun writeTo(sink: BufferedSink) {
    val watched =
      object : ForwardingSink(sink) {
          override fun write(source: Buffer, byteCount: Long) {
            onStep()
            super.write(source, byteCount)
          }
        }
        .buffer()
    body.writeTo(watched)
    watched.flush()
  }
}
