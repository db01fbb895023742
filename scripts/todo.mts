// Lists the marks left for neighbours that are not built yet: `TODO(name of the neighbour)`.
import { readSources } from "./files.mts";

const marks: Record<string, string[]> = {};
for (const { path, text } of readSources(
  "{src,server,packages,minis,e2e,bench}/**/*.{ts,tsx,mts,js,graphql}",
)) {
  for (const [index, line] of text.split("\n").entries()) {
    const [, neighbour, note = ""] = /\bTODO\(([^)]+)\):?(.*)/.exec(line) ?? [];
    if (!neighbour) continue;
    marks[neighbour] ??= [];
    marks[neighbour].push(`  ${path}:${index + 1} ${note.replace(/\*\/\}?\s*$/, "").trim()}`);
  }
}

for (const neighbour of Object.keys(marks).sort()) {
  console.log(`${neighbour}\n${marks[neighbour]?.join("\n")}\n`);
}
console.log(`${Object.keys(marks).length} neighbours are not built yet`);
