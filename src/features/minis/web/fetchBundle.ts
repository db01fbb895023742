import { unzipSync } from "fflate";
import { checksumOf } from "@/platform/checksum";
import type { MiniFiles } from "@/platform/miniServer";

interface Bundle {
  url: string;
  /** The server's word for what the archive has to be. */
  checksum: string | null | undefined;
  /** All files lie in a folder of that name. */
  handle: string;
}

/** The files of a published mini, as they were published. */
export async function fetchBundle({ url, checksum, handle }: Bundle): Promise<MiniFiles> {
  if (!checksum) throw new Error("bundleChecksum is missing");
  const response = await fetch(url);
  if (!response.ok) throw new Error(`The bundle's server answered with ${response.status}`);
  const archive = new Uint8Array(await response.arrayBuffer());
  if ((await checksumOf(archive)) !== checksum.toLowerCase()) {
    throw new Error(
      "Bundle checksum validation failed - the downloaded bundle does not match the expected signature",
    );
  }
  const folder = `${handle}/`;
  // Nothing is written outside the mini's own place.
  const isItsFile = ({ name }: { name: string }) =>
    name.startsWith(folder) && !name.endsWith("/") && !/\\|(^|\/)\.{0,2}(\/|$)/.test(name);
  const files = Object.entries(unzipSync(archive, { filter: isItsFile }));
  const byPath = new Map(files.map(([name, content]) => [name.slice(folder.length), content]));
  if (!byPath.has("index.html")) throw new Error("Mini bundle does not contain index.html");
  return Object.fromEntries(byPath) as MiniFiles;
}
