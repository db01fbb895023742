import type { LivePageProps, PageDevice } from "./LivePage.tsx";

/** Sends a page the event that browsers make of a message, unless it has gone to another site than the one asked for. */
export function messageScript(text: string, source: LivePageProps["source"]) {
  const send = `dispatchEvent(new MessageEvent("message", ${JSON.stringify({ data: text })}));`;
  if (!source || !("uri" in source)) return send;
  return `if (location.origin === ${JSON.stringify(new URL(source.uri).origin)}) ${send}`;
}

/**
 * Takes from a page what it may not use. A phone gives all pages whatever the app itself may use, or asks for the
 * camera and the microphone as one.
 */
export const deviceScript = (devices: readonly PageDevice[]) => `{
  const allowed = ${JSON.stringify(devices)};
  const media = globalThis.MediaDevices?.prototype;
  const capture = media?.getUserMedia;
  if (capture) media.getUserMedia = function (wanted) {
    const isRefused =
      (wanted?.video && !allowed.includes("camera")) || (wanted?.audio && !allowed.includes("microphone"));
    return isRefused
      ? Promise.reject(new DOMException("Not allowed", "NotAllowedError"))
      : capture.call(this, wanted);
  };
  if (!allowed.includes("motion"))
    for (const type of ["devicemotion", "deviceorientation", "deviceorientationabsolute"])
      addEventListener(type, (event) => event.stopImmediatePropagation(), true);
}
`;
