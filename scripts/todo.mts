// Lists the marks left for what is not built yet, by the folder that it belongs to: `TODO(cart): the footer`.
import { readSources } from "./files.mts";

const marks: Record<string, string[]> = {};
for (const { path, text } of readSources(
  "{src,server,packages,minis,e2e,bench}/**/*.{ts,tsx,mts,js,graphql}",
)) {
  for (const [index, line] of text.split("\n").entries()) {
    const [, folder, note = ""] = /\bTODO\(([^)]+)\):?(.*)/.exec(line) ?? [];
    if (!folder) continue;
    marks[folder] ??= [];
    marks[folder].push(`  ${path}:${index + 1} ${note.replace(/\*\/\}?\s*$/, "").trim()}`);
  }
}

for (const folder of Object.keys(marks).sort()) {
  console.log(`${folder}\n${marks[folder]?.join("\n")}\n`);
}
console.log(`${Object.values(marks).flat().length} marks in ${Object.keys(marks).length} folders`);
