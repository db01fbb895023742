package app.tovo.pagedevices

import com.facebook.react.ReactPackage
import com.facebook.react.ViewManagerOnDemandReactPackage
import com.facebook.react.bridge.ReactApplicationContext
import com.facebook.react.uimanager.ThemedReactContext
import com.facebook.react.uimanager.ViewManager
import com.reactnativecommunity.webview.RNCWebViewManager
import com.reactnativecommunity.webview.RNCWebViewManagerImpl
import com.reactnativecommunity.webview.RNCWebViewWrapper

/** Makes the app's web views: a package that does it on demand is asked before the one that they come from. */
class PageDevicesPackage : ReactPackage, ViewManagerOnDemandReactPackage {
  override fun createViewManagers(reactContext: ReactApplicationContext): List<ViewManager<*, *>> =
    listOf(GuardedWebViewManager())

  override fun getViewManagerNames(reactContext: ReactApplicationContext) = listOf(RNCWebViewManagerImpl.NAME)

  override fun createViewManager(reactContext: ReactApplicationContext, viewManagerName: String) =
    if (viewManagerName == RNCWebViewManagerImpl.NAME) GuardedWebViewManager() else null
}

class GuardedWebViewManager : RNCWebViewManager() {
  private val maker = RNCWebViewManagerImpl(true)

  override fun createViewInstance(context: ThemedReactContext): RNCWebViewWrapper =
    maker.createViewInstance(context, GuardedWebView(context))

  /** iPhones heed it by themselves. */
  override fun setMediaCapturePermissionGrantType(view: RNCWebViewWrapper, value: String?) {
    (view.webView as GuardedWebView).captureRule = value
  }
}
