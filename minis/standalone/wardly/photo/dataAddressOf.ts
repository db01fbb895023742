import type { CutOut } from "./ImageProcessingProvider";

/** Text that is longer breaks the call on some phones. */
const CHUNK = 0x8000;

/** A picture that came over the network, as an address that holds it: views and uploads take it like a file. */
export async function dataAddressOf(response: Response): Promise<CutOut> {
  if (!response.ok) throw new Error(`HTTP ${response.status}`);
  const mime = response.headers.get("content-type")?.split(";", 1)[0] || "image/png";
  const bytes = new Uint8Array(await response.arrayBuffer());
  let letters = "";
  for (let at = 0; at < bytes.length; at += CHUNK) {
    letters += String.fromCharCode(...bytes.subarray(at, at + CHUNK));
  }
  return { path: `data:${mime};base64,${btoa(letters)}`, mime, size: bytes.length };
}
