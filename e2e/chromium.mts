import { execSync } from "node:child_process";
import { existsSync } from "node:fs";
import { delimiter, join } from "node:path";

const names = [
  "chromium",
  "chromium-browser",
  "google-chrome",
  "google-chrome-stable",
  "chrome.exe",
  "msedge.exe",
];
const usualPlaces = [
  "/Applications/Google Chrome.app/Contents/MacOS/Google Chrome",
  "/Applications/Chromium.app/Contents/MacOS/Chromium",
  "C:\\Program Files\\Google\\Chrome\\Application\\chrome.exe",
];

/** The browser to drive: the setting CHROMIUM, or what the machine has. On Debian as root it is installed. */
export function chromiumPath(): string {
  const found = process.env.CHROMIUM ?? installedChromium();
  if (found) return found;
  if (existsSync("/etc/debian_version") && process.getuid?.() === 0) {
    console.log("Installing Chromium …");
    execSync("apt-get update -qq && apt-get install -y -qq chromium", {
      stdio: ["ignore", "ignore", "inherit"],
    });
    const installed = installedChromium();
    if (installed) return installed;
  }
  throw new Error("No Chromium was found. Install Chromium or Chrome, or set CHROMIUM to its program file.");
}

function installedChromium() {
  const folders = (process.env.PATH ?? "").split(delimiter);
  return [...folders.flatMap((folder) => names.map((name) => join(folder, name))), ...usualPlaces].find(
    existsSync,
  );
}

// Run by itself it makes the browser ready, so that journeys that start side by side don't each install one.
if (import.meta.main) console.log(chromiumPath());
