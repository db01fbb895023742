import { createHash } from "node:crypto";
import { readdirSync, readFileSync } from "node:fs";
import { pathToFileURL } from "node:url";

/** All modules of a folder. One whose text changed is loaded anew, so that the state of the run stays. */
export function loadModules<T>(folder: string): Promise<T[]> {
  const files = readdirSync(`${import.meta.dirname}/${folder}`).filter((file) => file.endsWith(".mts"));
  return Promise.all(
    files.sort().map((file) => {
      const path = `${import.meta.dirname}/${folder}/${file}`;
      const version = createHash("sha1").update(readFileSync(path)).digest("hex");
      return import(`${pathToFileURL(path)}?${version}`);
    }),
  );
}
