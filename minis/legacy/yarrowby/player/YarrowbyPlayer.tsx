import { Box, type BoxProps, useTovoActions, WebView, type WebViewRef } from "@app/minis-legacy-sdk";
import { YARROWBY_PAGES } from "@app/minis-platform/partners";
import { useEffect, useRef, useState } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { useVideoContext } from "../state/VideoProvider";
import { buildPlayerSdkUri } from "./buildPlayerSdkUri";
import { parseAspectRatio, parseEvent } from "./events";
import { useYarrowbyActionSetup } from "./useYarrowbyActionSetup";
import { useYarrowbyEventHandler } from "./useYarrowbyEventHandler";
import { type SendActionObserver, WebViewActions } from "./WebViewActions";

interface Props {
  /** The store's, as the player knows it. */
  rezeDomain?: string;
  /** The page, in place of the store's own. */
  uri?: string;
  /** Of the partner's player. */
  origin: string;
  onSendAction?: SendActionObserver;
  /** There is no page, or it has ended: a new `key` begins anew. */
  onError?: () => void;
  onEvent?: () => void;
  /** An aspect ratio in it wins over the film's. */
  style?: StyleProp<ViewStyle>;
  /** Takes the film's shape. Default true. */
  autoUpdateAspectRatio?: boolean;
  viewProps?: BoxProps;
}

const ignore = () => {};

/** The partner's page with the film. It runs the show, and tells of it in events. */
export function YarrowbyPlayer({
  rezeDomain,
  uri,
  origin,
  onSendAction = ignore,
  onError,
  onEvent,
  style,
  autoUpdateAspectRatio = true,
  viewProps,
}: Props) {
  const { vodId } = useVideoContext().videoState;
  const appVersion = useAppVersion();
  const [aspectRatio, setAspectRatio] = useState<number>();
  const handleEvent = useYarrowbyEventHandler();
  const setUpActions = useYarrowbyActionSetup();
  const page = useRef<WebViewRef>(null);
  useEffect(() => {
    if (!appVersion) return;
    const webView = { run: (script: string) => page.current?.run(script) };
    setUpActions(new WebViewActions(webView, onSendAction, origin));
  }, [appVersion, setUpActions, onSendAction, origin]);

  const address = uri || (rezeDomain && buildPlayerSdkUri({ origin, rezeDomain, vodId }));
  if (!address) {
    throw new Error(`Either 'rezeDomain' or 'uri' was missing: rezeDomain='${rezeDomain}', uri='${uri}'`);
  }
  if (!appVersion) return null;

  function hear(message: string) {
    const event = parseEvent(message);
    if (!event) return;
    if (autoUpdateAspectRatio && (event.name === "init" || event.name === "channel:channelUpdated")) {
      const shape = parseAspectRatio(event.payload.aspectRatio ?? "");
      if (shape) setAspectRatio(shape);
    }
    handleEvent(event);
    onEvent?.();
  }
  return (
    <Box {...viewProps} style={[{ aspectRatio }, style]}>
      <WebView
        ref={page}
        source={{ uri: address }}
        originAllowlist={[YARROWBY_PAGES]}
        applicationName={`TovoMini/${appVersion}`}
        playsUntouched
        backgroundColor="transparent"
        startScript={forwardingScript(origin)}
        // Whoever else gets into the view has no say in the show.
        onMessage={({ data, url }) => `${url}/`.startsWith(`${origin}/`) && hear(data)}
        onError={onError}
        onHttpError={onError}
        onEnd={onError}
      />
    </Box>
  );
}

/** Nothing until the app has answered. */
function useAppVersion() {
  const { getTovoAppInformation } = useTovoActions();
  const [version, setVersion] = useState<string>();
  // biome-ignore lint/correctness/useExhaustiveDependencies: it stays the same while the app runs.
  useEffect(() => {
    getTovoAppInformation().then(
      ({ data }) => setVersion(data?.appVersion ?? "unknown"),
      () => setVersion("unknown"),
    );
  }, []);
  return version;
}

/** The player posts its events to its own window. In a browser, where it stands in a frame, it sends them itself. */
const forwardingScript = (origin: string) => `
window.addEventListener("message", (event) => {
  if (event.origin === ${JSON.stringify(origin)}) window.ReactNativeWebView.postMessage(JSON.stringify(event.data));
});`;
