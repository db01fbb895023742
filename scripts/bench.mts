// Builds the app and an empty one, and runs every measure in bench/ with the folders of the two builds.
// A measure prints one line, `name: ratio`, so that figures of different machines compare.
import { execFileSync, execSync } from "node:child_process";
import { globSync } from "node:fs";
import { resolve } from "node:path";

const app = resolve(".expo/bench/app");
const empty = resolve(".expo/bench/empty");

execSync("graphql-codegen --silent", { stdio: "inherit" });
for (const [project, folder] of [
  [".", app],
  ["bench/empty", empty],
]) {
  execSync(`expo export --output-dir "${folder}"`, { cwd: project, stdio: ["ignore", "ignore", "inherit"] });
}
for (const measure of globSync("bench/*.mts").sort()) {
  execFileSync(process.execPath, [measure, app, empty], { stdio: "inherit" });
}
