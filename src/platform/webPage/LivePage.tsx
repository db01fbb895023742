import { type Ref, useEffect, useImperativeHandle, useRef } from "react";
import { Platform } from "react-native";
import { WebView } from "react-native-webview";
import { useConst } from "@/core/state/hooks";
import { randomUUID } from "@/platform/random";
import { changedDevicesScript, deviceScript, messageScript } from "./pageScripts.ts";
import { useWebSource } from "./useWebSource.ts";

/** A page to ask for; with a body, a form is posted. */
export interface PageRequest {
  uri: string;
  method?: "POST";
  /** Form-encoded. */
  body?: string;
  headers?: Record<string, string>;
}

export interface PageMessage {
  data: string;
  /** Of the page that sent it. */
  url: string;
}

export interface LivePageHandle {
  goBack: () => void;
  goForward: () => void;
  reload: () => void;
  /** Runs a script in the page. In the browser another site's page gets it as a message, `{script}`, to run itself. */
  run: (script: string) => void;
  /** Sends the page a "message" event. Once it has gone to another site than the one asked for, that gets nothing. */
  post: (text: string) => void;
}

export type PageDevice = "camera" | "microphone" | "motion";

export interface LivePageProps {
  ref?: Ref<LivePageHandle>;
  /** An address, or a page that the app has written itself. Nothing is loaded without one. */
  source: PageRequest | { html: string } | undefined;
  /** What the view adds to its user agent. */
  applicationName: string;
  /** Patterns such as "https://*". Addresses of others go to the system, which may know an app for them. */
  origins?: readonly string[];
  /** Has the last word on each address that the page wants to open in its own place, not in its frames. */
  shouldOpen?: (url: string) => boolean;
  /** Runs in each page before its own scripts. */
  startScript?: string;
  /**
   * Its cookies and storage are its own, and forgotten with it. Not on Android, where that would delete those of all
   * pages. In the browser such a page has no origin: its messages come from "null", and it can't leave its site.
   */
  isIsolated?: boolean;
  /** All that the page may use. Without a list the phone's owner is asked, and a browser says no. */
  devices?: readonly PageDevice[];
  /** Films and sounds may start before anybody has touched the page. */
  playsUntouched?: boolean;
  backgroundColor?: string;
  scrollEnabled?: boolean;
  /** For a page within the app's own scrolling content, which Android may otherwise leave blank. */
  isDrawnInSoftware?: boolean;
  /** What the page posts to `window.ReactNativeWebView`. */
  onMessage?: (message: PageMessage) => void;
  onLoadStart?: () => void;
  /** From 0 to 1. */
  onLoadProgress?: (progress: number) => void;
  onLoad?: () => void;
  /** The server refused the page, but sent something to show. */
  onHttpError?: (status: number) => void;
  /** There is no page, or it has broken down: a new `key` begins anew. */
  onError?: (reason: string) => void;
  /** The phone has ended the page when memory was short. Default: `onError`. */
  onEnd?: () => void;
  /** An iPhone tells of a page that the one before asks for, also if it never comes: then it `isComing`. */
  onAddressChange?: (url: string, isComing?: boolean) => void;
  testID?: string;
}

const isCaptured = (device: PageDevice) => device !== "motion";

/** A web page that lives: it runs its scripts, leads to others, and talks with the app by messages. */
export function LivePage({
  ref,
  source,
  applicationName,
  origins = ["https://*", "http://*"],
  shouldOpen,
  startScript = "",
  isIsolated = false,
  devices,
  playsUntouched = false,
  backgroundColor,
  scrollEnabled,
  isDrawnInSoftware = false,
  onMessage,
  onLoadStart,
  onLoadProgress,
  onLoad,
  onHttpError,
  onError,
  onEnd = () => onError?.("The page's process ended"),
  onAddressChange,
  testID,
}: LivePageProps) {
  const checkedSource = useWebSource({ source, onError });
  const view = useRef<WebView<object>>(null);
  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    goForward: () => view.current?.goForward(),
    reload: () => view.current?.reload(),
    // The phone warns of a script whose last value it can't read.
    run: (script) => view.current?.injectJavaScript(`${script}\ntrue;`),
    post: (text) => view.current?.injectJavaScript(`${messageScript(text, checkedSource)}\ntrue;`),
  }));
  const deviceKey = useConst(randomUUID);
  // Android's own event also comes when a page that is there only changes its address. A new page says so itself.
  const startKey = useConst(() => (Platform.OS === "android" ? `start ${randomUUID()}` : undefined));
  const tellStart = startKey ? `window.ReactNativeWebView?.postMessage(${JSON.stringify(startKey)});` : "";
  const isComing = useRef(false);
  const deviceNames = devices?.join();
  // biome-ignore lint/correctness/useExhaustiveDependencies: the list can be another one with the same devices.
  useEffect(() => {
    if (devices) view.current?.injectJavaScript(`${changedDevicesScript(devices, deviceKey)}\ntrue;`);
  }, [deviceNames, deviceKey]);

  return (
    <WebView<object>
      ref={view}
      testID={testID}
      source={checkedSource}
      applicationNameForUserAgent={applicationName}
      originWhitelist={[...origins]}
      onShouldStartLoadWithRequest={
        shouldOpen && (({ url, isTopFrame }) => isTopFrame === false || shouldOpen(url))
      }
      injectedJavaScriptBeforeContentLoaded={
        tellStart + (devices ? deviceScript(devices, deviceKey) : "") + startScript || undefined
      }
      incognito={isIsolated && Platform.OS === "ios"}
      // Android heeds it, and asks the phone's owner for all others, by the native code in `modules/page-devices`.
      mediaCapturePermissionGrantType={devices && (devices.some(isCaptured) ? "grant" : "deny")}
      geolocationEnabled={!devices}
      mediaPlaybackRequiresUserAction={!playsUntouched}
      style={{ flex: 1, backgroundColor }}
      scrollEnabled={scrollEnabled}
      androidLayerType={isDrawnInSoftware ? "software" : undefined}
      allowsInlineMediaPlayback
      allowsFullscreenVideo
      // Android would open a link to a new window in another app.
      setSupportMultipleWindows={false}
      onMessage={({ nativeEvent: { data, url } }) =>
        data === startKey ? onLoadStart?.() : onMessage?.({ data, url })
      }
      onLoadStart={() => {
        if (startKey) return;
        isComing.current = true;
        onLoadStart?.();
      }}
      onLoadProgress={({ nativeEvent }) => onLoadProgress?.(nativeEvent.progress)}
      onLoad={() => {
        isComing.current = false;
        onLoad?.();
      }}
      onHttpError={({ nativeEvent }) => onHttpError?.(nativeEvent.statusCode)}
      onError={(event) => {
        // Its own error view speaks of domains and codes.
        event.preventDefault();
        onError?.(event.nativeEvent.description);
      }}
      // It stays white.
      onContentProcessDidTerminate={onEnd}
      onRenderProcessGone={onEnd}
      onNavigationStateChange={({ url }) => onAddressChange?.(url, isComing.current)}
    />
  );
}
