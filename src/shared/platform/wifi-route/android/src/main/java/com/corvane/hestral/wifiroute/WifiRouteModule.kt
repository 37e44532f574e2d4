package com.corvane.hestral.wifiroute

import android.content.Context
import android.net.ConnectivityManager
import android.net.Network
import android.net.NetworkCapabilities
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

class WifiRouteModule : Module() {
  private val connectivity by lazy {
    appContext.reactContext?.getSystemService(Context.CONNECTIVITY_SERVICE) as? ConnectivityManager
  }

  override fun definition() = ModuleDefinition {
    Name("WifiRoute")

    Function("take") {
      connectivity?.let { it.bindProcessToNetwork(wifiOf(it)) }
    }

    Function("leave") {
      connectivity?.bindProcessToNetwork(null)
    }

    OnDestroy {
      connectivity?.bindProcessToNetwork(null)
    }
  }

  // What replaces `allNetworks` answers later, or never where there is no Wi-Fi.
  @Suppress("DEPRECATION")
  private fun wifiOf(connectivity: ConnectivityManager): Network? =
    connectivity.allNetworks.firstOrNull { network ->
      val capabilities = connectivity.getNetworkCapabilities(network)
      capabilities != null &&
        capabilities.hasTransport(NetworkCapabilities.TRANSPORT_WIFI) &&
        capabilities.hasCapability(NetworkCapabilities.NET_CAPABILITY_NOT_VPN)
    }
}
