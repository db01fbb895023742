import { useEffect, useId, useImperativeHandle, useRef, useState } from "react";
import { getHostname } from "@/core/url";
import type { LivePageHandle, LivePageProps } from "./LivePage.tsx";
import { useWebSource } from "./useWebSource.ts";

// Everything but taking the app's own place.
const RIGHTS =
  "allow-downloads allow-forms allow-modals allow-popups allow-popups-to-escape-sandbox allow-scripts";

// A page that the app has written counts as the app's own, and other people's scripts run in it: it gets no origin,
// or they could read what the app keeps. So the app's scripts reach it as messages.
const MESSENGER = `<script>
window.ReactNativeWebView = { postMessage: (text) => parent.postMessage(text, "*") };
addEventListener("message", ({ source, data }) => source === parent && typeof data === "string" && (0, eval)(data));
</script>`;

/**
 * A frame. The browser hides from the app where another site's page has gone, how it was answered, and its
 * history, and sends no headers for it. Such a page posts its messages to `parent`.
 */
export function LivePage({
  ref,
  source: asked,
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
  const latest = useRef({ onMessage, onLoadStart, onAddressChange });
  useEffect(() => {
    latest.current = { onMessage, onLoadStart, onAddressChange };
  });

  useImperativeHandle(
    ref,
    (): LivePageHandle => ({
      goBack: () => undefined,
      goForward: () => undefined,
      reload: () => setAttempt((last) => last + 1),
      run(script) {
        if (html !== undefined) return frame.current?.contentWindow?.postMessage(script, "*");
        const page = frame.current?.contentDocument;
        if (!page) return;
        const element = page.createElement("script");
        element.textContent = script;
        page.head.append(element);
        element.remove();
      },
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
      sandbox={html === undefined ? `${RIGHTS} allow-same-origin` : RIGHTS}
      allow="fullscreen; payment"
      src={isForm ? undefined : request?.uri}
      srcDoc={html?.replace(/^\s*(?:<!doctype[^>]*>)?/i, (start) => start + MESSENGER)}
      // An empty frame loads too.
      onLoad={() => source && onLoad?.()}
      style={{ flex: 1, border: "none", backgroundColor }}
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
