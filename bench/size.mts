import { globSync, readFileSync } from "node:fs";
import { join } from "node:path";
import { gzipSync } from "node:zlib";

const [app = "", empty = ""] = process.argv.slice(2);

const firstLoad = (folder: string) => {
  const page = readFileSync(join(folder, "index.html"), "utf8");
  const scripts = [...page.matchAll(/<script src="([^"]+)"/g)].map(([, path = ""]) => join(folder, path));
  return compressed(scripts);
};
const phone = (platform: string) => (folder: string) =>
  compressed(globSync(join(folder, `_expo/static/js/${platform}/*`)));

print("first load in the browser, compressed, against an empty app", firstLoad);
print("iOS bundle, compressed, against an empty app", phone("ios"));
print("Android bundle, compressed, against an empty app", phone("android"));

function print(name: string, size: (folder: string) => number) {
  console.log(`${name}: ${(size(app) / size(empty)).toFixed(2)}`);
}

function compressed(files: string[]) {
  return files.reduce((sum, file) => sum + gzipSync(readFileSync(file)).length, 0);
}
