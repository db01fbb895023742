import { globSync, readFileSync } from "node:fs";
import { join } from "node:path";
import { gzipSync } from "node:zlib";

const [app = "", empty = "", publicApp = ""] = process.argv.slice(2);

const firstLoad = (folder: string) => {
  const page = readFileSync(join(folder, "index.html"), "utf8");
  const scripts = [...page.matchAll(/<script src="([^"]+)"/g)].map(([, path = ""]) => join(folder, path));
  return compressed(scripts);
};
const phone = (platform: string) => (folder: string) =>
  compressed(globSync(join(folder, `_expo/static/js/${platform}/*`)));

const megabytes = firstLoad(publicApp) / 1e6;
console.log(`first load in the browser, compressed, in MB: ${megabytes.toFixed(2)} (at most 1.3)`);
for (const [name, platform] of [
  ["iOS", "ios"],
  ["Android", "android"],
] as const) {
  const size = phone(platform);
  console.log(`${name} bundle, compressed, against an empty app: ${(size(app) / size(empty)).toFixed(2)}`);
}

function compressed(files: string[]) {
  return files.reduce((sum, file) => sum + gzipSync(readFileSync(file)).length, 0);
}
