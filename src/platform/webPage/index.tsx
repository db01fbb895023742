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
}

/** Shows a web page to be read: it runs no scripts, and its links lead nowhere. */
export function StillPage({ html, url, applicationName, onLoad }: StillPageProps) {
  const view = useRef<WebView<object>>(null);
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
      onShouldStartLoadWithRequest={({ url: address }) => isThisPage(address)}
      onNavigationStateChange={({ url: address }) => {
        if (!isThisPage(address)) view.current?.stopLoading();
      }}
      onLoad={onLoad}
    />
  );
}
