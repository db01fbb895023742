@file:OptIn(com.facebook.react.common.annotations.UnstableReactNativeAPI::class)

package app.tovo.minicontainer

import android.app.Application
import android.content.Context
import android.os.Bundle
import com.facebook.react.ReactHost
import com.facebook.react.ReactPackage
import com.facebook.react.bridge.Arguments
import com.facebook.react.bridge.JSBundleLoader
import com.facebook.react.defaults.DefaultComponentsRegistry
import com.facebook.react.defaults.DefaultReactHostDelegate
import com.facebook.react.defaults.DefaultTurboModuleManagerDelegate
import com.facebook.react.fabric.ComponentFactory
import com.facebook.react.runtime.ReactHostImpl
import expo.modules.kotlin.AppContext
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import expo.modules.kotlin.views.ExpoView
import java.io.File
import java.net.URL
import kotlin.concurrent.thread

/** Shows a mini whose bundle a developer has built. It runs in a runtime of its own. */
class MiniContainerModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("MiniContainer")

    View(MiniContainerView::class) {
      Prop("bundleUrl") { view: MiniContainerView, url: String -> view.bundleUrl = url }
      Prop("mini") { view: MiniContainerView, mini: Map<String, Any?> -> view.mini = mini }
      OnViewDidUpdateProps { view: MiniContainerView -> view.start() }
      OnViewDestroys { view: MiniContainerView -> view.stop() }
    }
  }
}

class MiniContainerView(context: Context, appContext: AppContext) : ExpoView(context, appContext) {
  var bundleUrl: String? = null
  var mini: Map<String, Any?> = emptyMap()
  private var isStarted = false
  private var host: ReactHost? = null

  /** The mini's view comes late, when the app has given this one its size already. */
  override val shouldUseAndroidLayout = true

  fun start() {
    val url = bundleUrl
    if (isStarted || url == null) return
    isStarted = true
    thread {
      val file = File.createTempFile("mini", ".bundle", context.cacheDir)
      // Without an answer the app says so after a while.
      runCatching { URL(url).openStream().use { from -> file.outputStream().use { from.copyTo(it) } } }
        .onSuccess { post { run(file, url) } }
    }
  }

  private fun run(file: File, url: String) {
    if (!isStarted) return
    val application = context.applicationContext as Application
    val delegate = DefaultReactHostDelegate(
      jsMainModulePath = "index",
      jsBundleLoader = JSBundleLoader.createFileLoader(file.path, url, false),
      reactPackages = packagesOf(application),
      turboModuleManagerDelegateBuilder = DefaultTurboModuleManagerDelegate.Builder()
    )
    val components = ComponentFactory().also { DefaultComponentsRegistry.register(it) }
    val host = ReactHostImpl(application, delegate, components, false, false)
    val surface = host.createSurface(context, "TovoMini", Arguments.toBundle(Arguments.makeNativeMap(mini)) ?: Bundle())
    host.onHostResume(appContext.currentActivity)
    surface.start()
    addView(surface.view, LayoutParams(LayoutParams.MATCH_PARENT, LayoutParams.MATCH_PARENT))
    this.host = host
  }

  fun stop() {
    isStarted = false
    host?.destroy("The mini was closed", null)
    host = null
  }

  /** The list is made for the app, which modules don't see while they are compiled. */
  @Suppress("UNCHECKED_CAST")
  private fun packagesOf(application: Application): List<ReactPackage> {
    val list = Class.forName("com.facebook.react.PackageList")
    val made = list.getConstructor(Application::class.java).newInstance(application)
    return list.getMethod("getPackages").invoke(made) as List<ReactPackage>
  }
}
