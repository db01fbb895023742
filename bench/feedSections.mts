import { execFileSync } from "node:child_process";

// It runs where the app's modules load without a phone.
const measure = ["--testMatch", "**/bench/feed/sections.ts", "--testTimeout", "120000", "--silent"];
const output = execFileSync("jest", measure, { encoding: "utf8", stdio: ["ignore", "pipe", "ignore"] });
console.log(output.trim());
