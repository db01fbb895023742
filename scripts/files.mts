import { globSync, readFileSync } from "node:fs";
import { basename, sep } from "node:path";

/** The project's own source files that match the pattern, without generated and installed ones. */
export function* readSources(pattern: string) {
  const isForeign = (path: string) => /^(node_modules|dist)$|\.generated\.ts$/.test(basename(path));
  for (const file of globSync(pattern, { exclude: isForeign })) {
    yield { path: file.split(sep).join("/"), text: readFileSync(file, "utf8") };
  }
}

/** Prints what a check found and says with the exit code whether that was anything. */
export function report(findings: string[], fine: string) {
  console.log(findings.length ? findings.join("\n") : fine);
  process.exitCode = findings.length ? 1 : 0;
}
