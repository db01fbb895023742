import { useRef } from "react";
import { WebView } from "react-native-webview";

/** The page's own text, as its server sends it. */
export async function fetchPage(url: string) {
  const response = await fetch(url);
  if (!response.ok) throw new Error(`The page answered with ${response.status}`);
  return response.text();
}

/** Asks for nothing but whether the page is there. */
export const isPageThere = async (url: string, signal: AbortSignal) =>
  (await fetch(url, { method: "HEAD", signal })).ok;

export interface StillPageProps {
  html: string;
  /** Where the text comes from: its pictures and styles are found from there. */
  url: string;
  applicationName: string;
  onLoad: () => void;
  /** Shows the page that a pressed link leads to. Without it links lead nowhere. */
  openLink?: (url: string) => void;
}

/** In milliseconds, from the touch to what it opens. */
const PRESS = 1000;

/** Shows a web page to be read: it runs no scripts, and leads nowhere by itself. */
export function StillPage({ html, url, applicationName, onLoad, openLink }: StillPageProps) {
  const view = useRef<WebView<object>>(null);
  const touchedAt = useRef(0);
  const isThisPage = (address: string) => address === url || address === "about:blank";
  return (
    <WebView<object>
      ref={view}
      source={{ html, baseUrl: url }}
      applicationNameForUserAgent={applicationName}
      javaScriptEnabled={false}
      allowsLinkPreview
      // The view would hand any other kind of link, such as a telephone number, to the system unasked.
      originWhitelist={["*"]}
      onTouchStart={() => {
        touchedAt.current = Date.now();
      }}
      onShouldStartLoadWithRequest={({ url: address }) => {
        if (isThisPage(address)) return true;
        // Android doesn't tell a pressed link from a redirect.
        if (address.startsWith("https:") && Date.now() - touchedAt.current < PRESS) openLink?.(address);
        return false;
      }}
      onNavigationStateChange={({ url: address }) => {
        if (!isThisPage(address)) view.current?.stopLoading();
      }}
      onLoad={onLoad}
    />
  );
}
