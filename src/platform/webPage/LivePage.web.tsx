import { useEffect, useId, useImperativeHandle, useRef, useState } from "react";
import { getHostname } from "@/core/url";
import type { LivePageHandle, LivePageProps, PageDevice } from "./LivePage.tsx";
import { useWebSource } from "./useWebSource.ts";

// Everything but taking the app's own place.
const RIGHTS =
  "allow-downloads allow-forms allow-modals allow-popups allow-popups-to-escape-sandbox allow-scripts";

// A page that the app has written counts as the app's own, and other people's scripts run in it: it gets no origin,
// or they could read what the app keeps. So the app's scripts reach it as messages, which the page itself never sees.
const MESSENGER = `<script>
window.ReactNativeWebView = { postMessage: (text) => parent.postMessage(text, "*") };
addEventListener("message", (event) => {
  if (event.source !== parent || typeof event.data?.script !== "string") return;
  event.stopImmediatePropagation();
  (0, eval)(event.data.script);
});
</script>`;

/**
 * Around an isolated page. Without an origin the app can't tell it from another site's, where a link in it may lead: so
 * the browser keeps the frame on the site that was asked for. Messages pass both ways.
 */
const holderOf = (uri: string, allow: string) => `<!doctype html>
<meta http-equiv="Content-Security-Policy" content="frame-src ${new URL(uri).origin}">
<style>html, body, iframe { width: 100%; height: 100%; margin: 0; border: none; display: block }</style>
<iframe src="${new URL(uri).href.replaceAll("&", "&amp;")}" allow="${allow}"></iframe>
<script>
const page = document.querySelector("iframe").contentWindow;
addEventListener("message", ({ source, data }) => {
  if (source === page) parent.postMessage(data, "*");
  else if (source === parent) page.postMessage(data, "*");
});
</script>`;

const featuresOf = (device: PageDevice) =>
  device === "motion" ? ["accelerometer", "gyroscope", "magnetometer"] : device;

/**
 * A frame. The browser hides from the app where another site's page has gone, how it was answered, and its
 * history, and sends no headers for it. Such a page posts its messages to `parent`.
 */
export function LivePage({
  ref,
  source: asked,
  isIsolated = false,
  devices = [],
  playsUntouched = false,
  backgroundColor,
  onMessage,
  onLoadStart,
  onLoad,
  onError,
  onAddressChange,
  testID,
}: LivePageProps) {
  const name = useId();
  const frame = useRef<HTMLIFrameElement>(null);
  const [attempt, setAttempt] = useState(0);
  const source = useWebSource({ source: asked, onError });
  const request = source && "uri" in source ? source : undefined;
  const html = source && "html" in source ? source.html : undefined;
  const isForm = request?.method === "POST";
  const allow = [
    "fullscreen",
    "payment",
    ...(playsUntouched ? ["autoplay"] : []),
    ...devices.flatMap(featuresOf),
  ].join("; ");
  const holder = isIsolated && request && !isForm ? holderOf(request.uri, allow) : undefined;
  const latest = useRef({ onMessage, onLoadStart, onAddressChange });
  useEffect(() => {
    latest.current = { onMessage, onLoadStart, onAddressChange };
  });

  function send(message: unknown) {
    // A page without an origin hears only what is sent to any.
    const target = request && !isIsolated ? new URL(request.uri).origin : "*";
    frame.current?.contentWindow?.postMessage(message, target);
  }
  useImperativeHandle(
    ref,
    (): LivePageHandle => ({
      goBack: () => undefined,
      goForward: () => undefined,
      reload: () => setAttempt((last) => last + 1),
      run(script) {
        if (html !== undefined) return frame.current?.contentWindow?.postMessage({ script }, "*");
        const page = frame.current?.contentDocument;
        if (!page) return send({ script });
        // The one asked for hasn't come yet.
        if (page.URL === "about:blank") return;
        const element = page.createElement("script");
        element.textContent = script;
        page.head.append(element);
        element.remove();
      },
      post: send,
    }),
  );

  useEffect(() => {
    const hear = ({ source: sender, data, origin }: MessageEvent) => {
      if (sender !== frame.current?.contentWindow || typeof data !== "string") return;
      latest.current.onMessage?.({ data, url: origin });
    };
    window.addEventListener("message", hear);
    return () => window.removeEventListener("message", hear);
  }, []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt is a new load.
  useEffect(() => {
    if (!request?.uri && html === undefined) return;
    latest.current.onLoadStart?.();
    if (request) latest.current.onAddressChange?.(request.uri);
    if (request && isForm) postForm(name, request.uri, request.body ?? "");
  }, [request?.uri, request?.body, isForm, html, name, attempt]);

  return (
    <iframe
      key={attempt}
      ref={frame}
      name={name}
      // Its address can carry a secret.
      title={getHostname(request?.uri) || name}
      data-testid={testID}
      sandbox={html === undefined && !isIsolated ? `${RIGHTS} allow-same-origin` : RIGHTS}
      allow={allow}
      src={isForm || holder ? undefined : request?.uri}
      srcDoc={holder ?? html?.replace(/^\s*(?:<!doctype[^>]*>)?/i, (start) => start + MESSENGER)}
      // An empty frame loads too.
      onLoad={() => source && onLoad?.()}
      // Or it is never lower than 150 points, and lies over what stands below.
      style={{ flex: 1, minHeight: 0, border: "none", backgroundColor }}
    />
  );
}

function postForm(target: string, action: string, body: string) {
  const form = document.createElement("form");
  Object.assign(form, { method: "post", action, target });
  for (const [name, value] of new URLSearchParams(body)) {
    form.append(Object.assign(document.createElement("input"), { type: "hidden", name, value }));
  }
  document.body.append(form);
  form.submit();
  form.remove();
}
