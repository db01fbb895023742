// Runs every check. Each step is one shell command and prints one line, with its output when it failed.
import { spawn } from "node:child_process";
import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";

let passed = 0;
let failed = 0;
const phones = mkdtempSync(join(tmpdir(), "tovo-phones-"));
// Milliseconds that a component's test waits for what it needs to see, while all the other steps run.
process.env.PATIENCE = "30000";

const lint = Promise.all([
  step("format and lint", "biome check"),
  step("floors", "node scripts/floors.mts"),
  step("texts", "node scripts/texts.mts"),
]);
// What follows reads the types that this makes.
if (await step("GraphQL types", "graphql-codegen")) {
  const [webApp] = await Promise.all([
    exports(),
    step("types", "tsc --noEmit && tsc -p scripts"),
    step("local server", 'node --test "server/**/*.test.mts"'),
    step("iOS and Android projects", 'node --test "scripts/**/*.test.mts"'),
    step("unit and component tests", "jest --silent"),
  ]);
  // Alone, since the steps above take all cores and a journey waits for answers.
  await lint;
  if (webApp) await step("journeys in Chromium", 'node scripts/journeys.mts "e2e/**/*.test.mts"');
}
await lint;

rmSync(phones, { recursive: true, force: true });
console.log(`\n${passed} passed, ${failed} failed`);
process.exit(failed ? 1 : 0);

/** One after the other, since each takes several cores. Answers whether the journeys can begin. */
async function exports() {
  const ready = await Promise.all([
    step("web app", "node scripts/exportWebApp.mts"),
    step("Chromium", "node e2e/chromium.mts"),
  ]);
  await step("iOS and Android bundles", `expo export -p ios -p android --output-dir "${phones}"`);
  return ready.every(Boolean);
}

/** Runs a command and counts its tests, or itself when it has none. Answers whether it went well. */
async function step(name: string, command: string): Promise<boolean> {
  const began = performance.now();
  const { code, output } = await run(command);
  const seconds = ((performance.now() - began) / 1000).toFixed(1);

  // jest says "Tests: 1 failed, 5 passed, 6 total", Node "ℹ pass 5" and "ℹ fail 1".
  const tests = (word: string) =>
    Number(
      new RegExp(`^Tests:.*?(\\d+) ${word}ed|^ℹ ${word} (\\d+)`, "m").exec(output)?.slice(1).find(Boolean) ??
        0,
    );
  const failures = Math.max(tests("fail"), code === 0 ? 0 : 1);
  failed += failures;
  passed += tests("pass") || (failures ? 0 : 1);

  const shaky = failures ? [] : (output.match(/^shaky: .*/gm) ?? []);
  console.log([`${failures ? "✗" : "✓"} ${name} (${seconds} s)`, ...shaky].join("\n  "));
  if (failures) console.log(`${output.replace(/^PASS .*\n/gm, "").trim()}\n`);
  return !failures;
}

function run(command: string): Promise<{ code: number | null; output: string }> {
  return new Promise((resolve) => {
    const child = spawn(command, { shell: true, stdio: ["ignore", "pipe", "pipe"] });
    let output = "";
    for (const stream of [child.stdout, child.stderr]) {
      stream.setEncoding("utf8").on("data", (text) => {
        output += text;
      });
    }
    child.on("close", (code) => resolve({ code, output }));
  });
}
