// Builds the app, an empty one and what the public loads in the browser, and runs every measure in bench/ with the
// folders of these builds.
// A measure prints one line, `name: ratio`, so that figures of different machines compare.
import { execFileSync, execSync } from "node:child_process";
import { globSync } from "node:fs";
import { resolve } from "node:path";

const app = resolve(".expo/bench/app");
const empty = resolve(".expo/bench/empty");
// Without the gallery, which other measures need.
const publicApp = resolve(".expo/bench/public");

execSync("graphql-codegen --silent", { stdio: "inherit" });
for (const [project, folder, options = "", flavour] of [
  [".", app],
  ["bench/empty", empty],
  [".", publicApp, "-p web", "Purple"],
]) {
  execSync(`expo export ${options} --output-dir "${folder}"`, {
    cwd: project,
    env: flavour ? { ...process.env, EXPO_PUBLIC_FLAVOUR: flavour } : process.env,
    stdio: ["ignore", "ignore", "inherit"],
  });
}
for (const measure of globSync("bench/*.mts").sort()) {
  execFileSync(process.execPath, [measure, app, empty, publicApp], { stdio: "inherit" });
}
