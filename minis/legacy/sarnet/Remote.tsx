import { Box, WebView, type WebViewProps, type WebViewRef } from "@app/minis-legacy-sdk";
import { useEffect, useRef } from "react";
import { type BatchSender, createBatchSender, parseMessage, type ToMiniMessage } from "./messages";

interface Props extends Pick<WebViewProps, "onEnd"> {
  url: string;
  onMessage: (message: ToMiniMessage) => void;
  /** Gets what reaches the page, and nothing once the page has gone. */
  setMessageSend: (sender: BatchSender | undefined) => void;
  onWebviewLoadError: () => void;
}

/** The partner's page. It draws nothing itself, so nobody sees it. */
export function Remote({ url, onMessage, setMessageSend, onWebviewLoadError, onEnd }: Props) {
  const page = useRef<WebViewRef>(null);
  const { origin } = new URL(url);
  useEffect(() => {
    setMessageSend(createBatchSender(page));
    return () => setMessageSend(undefined);
  }, [setMessageSend]);
  return (
    <Box width={0} height={0} style={{ display: "none" }}>
      <WebView
        ref={page}
        source={{ uri: url }}
        originAllowlist={[origin]}
        onMessage={({ data, url: sender }) => {
          // It may do in the app what the shopper may: no other page gets a say.
          if (originOf(sender) !== origin) return;
          const message = parseMessage(data);
          if (message) onMessage(message);
        }}
        onError={onWebviewLoadError}
        onHttpError={onWebviewLoadError}
        onEnd={onEnd}
      />
    </Box>
  );
}

function originOf(address: string) {
  try {
    return new URL(address).origin;
  } catch {
    return undefined;
  }
}
