import { isPurpleApp } from "@/core/build";

interface TunnelMessage {
  channel: string;
  data: Record<string, unknown>;
}

/**
 * Tells automated journeys what happens inside the app. A journey listens by putting `e2eTunnel` on the
 * global object; production builds stay silent.
 */
export function sendThroughE2ETunnel(message: TunnelMessage) {
  if (isPurpleApp()) return;
  (globalThis as { e2eTunnel?: (message: TunnelMessage) => void }).e2eTunnel?.(message);
}
