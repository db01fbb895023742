import { execFileSync } from "node:child_process";

// The measures in the folders run where the app's modules load without a phone, one after the other.
const output = execFileSync("jest", ["--config", "bench/jest.config.js", "--silent", "--runInBand"], {
  encoding: "utf8",
  stdio: ["ignore", "pipe", "ignore"],
  // Development builds send no events.
  env: { ...process.env, EXPO_PUBLIC_FLAVOUR: "Green" },
});
console.log(output.trim());
