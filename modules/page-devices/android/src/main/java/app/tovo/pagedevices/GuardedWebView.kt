package app.tovo.pagedevices

import android.app.AlertDialog
import android.net.Uri
import android.os.Message
import android.view.View
import android.webkit.GeolocationPermissions
import android.webkit.PermissionRequest
import android.webkit.WebChromeClient
import android.webkit.WebView
import com.facebook.react.uimanager.ThemedReactContext
import com.reactnativecommunity.webview.RNCWebChromeClient
import com.reactnativecommunity.webview.RNCWebView

private val devices = mapOf(
  PermissionRequest.RESOURCE_VIDEO_CAPTURE to R.string.page_camera,
  PermissionRequest.RESOURCE_AUDIO_CAPTURE to R.string.page_microphone
)

/** Its pages get the camera, the microphone and the phone's place by a yes, and not because the app itself has them. */
class GuardedWebView(context: ThemedReactContext) : RNCWebView(context) {
  /** What the app says of camera and microphone: "grant" or "deny". Otherwise the shopper is asked. */
  var captureRule: String? = null

  /** What the shopper has said, by site and devices: a page could ask until it hears a yes. */
  val answers = mutableMapOf<String, Boolean>()

  override fun setWebChromeClient(client: WebChromeClient?) {
    super.setWebChromeClient(if (client is RNCWebChromeClient) GuardedClient(this, client) else client)
  }
}

/** The web view's own client does the rest, wherever it has settings or a film on the whole screen to look after. */
private class GuardedClient(
  private val view: GuardedWebView,
  private val own: RNCWebChromeClient
) : RNCWebChromeClient(view) {
  override fun onPermissionRequest(request: PermissionRequest) {
    val wanted = request.resources.mapNotNull(devices::get)
    when {
      wanted.isEmpty() || view.captureRule == "grant" -> own.onPermissionRequest(request)
      view.captureRule == "deny" -> request.deny()
      else -> ask(request.origin, wanted) { isAllowed ->
        if (isAllowed) own.onPermissionRequest(request) else request.deny()
      }
    }
  }

  override fun onGeolocationPermissionsShowPrompt(origin: String, callback: GeolocationPermissions.Callback) {
    ask(Uri.parse(origin), listOf(R.string.page_location)) { isAllowed ->
      if (isAllowed) own.onGeolocationPermissionsShowPrompt(origin, callback) else callback.invoke(origin, false, false)
    }
  }

  private fun ask(site: Uri, wanted: List<Int>, answer: (Boolean) -> Unit) {
    val question = "$site $wanted"
    view.answers[question]?.let { return answer(it) }
    val activity = view.themedReactContext.currentActivity
    if (activity == null || activity.isFinishing) return answer(false)
    fun say(isAllowed: Boolean) {
      view.answers[question] = isAllowed
      answer(isAllowed)
    }
    AlertDialog.Builder(activity)
      .setTitle(activity.getString(R.string.page_question, site.host))
      .setMessage(wanted.joinToString("\n", transform = activity::getString))
      .setPositiveButton(R.string.page_allow) { _, _ -> say(true) }
      .setNegativeButton(R.string.page_refuse) { _, _ -> say(false) }
      .setOnCancelListener { say(false) }
      .show()
  }

  override fun setAllowsProtectedMedia(enabled: Boolean) = own.setAllowsProtectedMedia(enabled)

  override fun onCreateWindow(view: WebView, isDialog: Boolean, isUserGesture: Boolean, result: Message) =
    own.onCreateWindow(view, isDialog, isUserGesture, result)

  override fun getDefaultVideoPoster() = own.defaultVideoPoster

  override fun onShowCustomView(view: View, callback: CustomViewCallback) = own.onShowCustomView(view, callback)

  override fun onHideCustomView() = own.onHideCustomView()
}
