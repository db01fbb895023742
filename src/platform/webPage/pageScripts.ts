import type { LivePageProps, PageDevice } from "./LivePage.tsx";

/** Sends a page the event that browsers make of a message, unless it has gone to another site than the one asked for. */
export function messageScript(text: string, source: LivePageProps["source"]) {
  const send = `dispatchEvent(new MessageEvent("message", ${JSON.stringify({ data: text })}));`;
  if (!source || !("uri" in source)) return send;
  return `if (location.origin === ${JSON.stringify(new URL(source.uri).origin)}) ${send}`;
}

const flagsOf = (devices: readonly PageDevice[]) =>
  JSON.stringify({
    camera: devices.includes("camera"),
    microphone: devices.includes("microphone"),
    motion: devices.includes("motion"),
  });

/**
 * Takes from a page what it may not use. A phone tells all pages how it moves, and gives the camera and the microphone
 * as one. Only who knows the key can change it later.
 */
export const deviceScript = (devices: readonly PageDevice[], key: string) => `{
  const key = ${JSON.stringify(key)};
  let allowed = ${flagsOf(devices)};
  Object.defineProperty(globalThis, "allowDevices", {
    value: (given, devices) => { if (given === key) allowed = devices; },
  });
  const media = globalThis.MediaDevices?.prototype;
  const capture = media?.getUserMedia;
  if (capture) media.getUserMedia = function (wanted) {
    const isRefused = (wanted?.video && !allowed.camera) || (wanted?.audio && !allowed.microphone);
    return isRefused
      ? Promise.reject(new DOMException("Not allowed", "NotAllowedError"))
      : capture.call(this, wanted);
  };
  for (const type of ["devicemotion", "deviceorientation", "deviceorientationabsolute"])
    addEventListener(type, (event) => { if (!allowed.motion) event.stopImmediatePropagation(); }, true);
}
`;

/** For a page that runs already. */
export const changedDevicesScript = (devices: readonly PageDevice[], key: string) =>
  `window.allowDevices?.(${JSON.stringify(key)}, ${flagsOf(devices)});`;
