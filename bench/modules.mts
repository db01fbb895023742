import { execFileSync } from "node:child_process";

// The measures in the folders run where the app's modules load without a phone, one after the other.
const measures = ["--testMatch", "**/bench/*/*.ts", "--testTimeout", "120000", "--silent", "--runInBand"];
const output = execFileSync("jest", measures, {
  encoding: "utf8",
  stdio: ["ignore", "pipe", "ignore"],
  // Development builds send no events.
  env: { ...process.env, EXPO_PUBLIC_FLAVOUR: "Green" },
});
console.log(output.trim());
