// Writes drawings.ts beside a folder's sources.json, which names a Phosphor drawing for each icon.
// Run it after changing the table: npx node scripts/icons.mts [folder]
import { execFileSync } from "node:child_process";
import { readFileSync, writeFileSync } from "node:fs";

const folder = process.argv[2] ?? "src/shared/components/icons";
const sources: Record<string, string> = JSON.parse(readFileSync(`${folder}/sources.json`, "utf8"));

const lines = Object.entries(sources).map(([name, drawing]) => `"${name}": "${pathOf(drawing)}",`);
const file = `${folder}/drawings.ts`;
writeFileSync(
  file,
  `// Written by scripts/icons.mts. Paths by Phosphor Icons (MIT), on a grid of 256 by 256.
export const drawings = {
${lines.join("\n")}
} as const;
`,
);
execFileSync("node_modules/.bin/biome", ["format", "--write", file]);

function pathOf(drawing: string) {
  const weight = /-(thin|light|bold|fill|duotone)$/.exec(drawing)?.[1] ?? "regular";
  const svg = readFileSync(`node_modules/@phosphor-icons/core/assets/${weight}/${drawing}.svg`, "utf8");
  const shapes = [...svg.matchAll(/<(\w+)[^>]*?(?: d="([^"]+)")?\/>/g)];
  if (shapes.length === 0 || shapes.some(([, tag, path]) => tag !== "path" || !path))
    throw new Error(`${drawing} is not made of paths alone`);
  return shapes.map(([, , path]) => path).join("");
}
