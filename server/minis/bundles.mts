import { createHash } from "node:crypto";
import { readdirSync, readFileSync, statSync } from "node:fs";
import { zipSync } from "fflate";

const folder = `${import.meta.dirname}/../samples/web-minis`;

/** A web mini as it is published: all its files in a folder named like it. */
export function bundleOf(handle: string) {
  if (!readdirSync(folder).includes(handle)) return;
  const files = readdirSync(`${folder}/${handle}`, { recursive: true, encoding: "utf8" })
    .sort()
    .filter((file) => statSync(`${folder}/${handle}/${file}`).isFile())
    .map((file) => [`${handle}/${file}`, readFileSync(`${folder}/${handle}/${file}`)] as const);
  // The same files make the same archive, whenever it is made.
  const archive = zipSync(Object.fromEntries(files), { mtime: "2024-01-01" });
  return { archive, checksum: createHash("sha256").update(archive).digest("hex") };
}
