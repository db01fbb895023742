// Walks the journeys that match a pattern, three files at once. One that fails is walked once more, alone: on a
// busy machine it may have met a bad moment. If it passes then it counts, but is named as shaky.
import { relative } from "node:path";
import { run } from "node:test";
import { inspect } from "node:util";

interface Walk {
  name: string;
  file: string;
  passed: boolean;
}

/** So many failures have one cause, and every one of them waits until its time is up. */
const tooMany = 10;

const walks = await walk({ globPatterns: process.argv.slice(2), concurrency: 3 });
const failures = walks.filter(({ passed }) => !passed);
const shaky: Walk[] = [];
if (failures.length < tooMany) {
  for (const { name, file } of failures) {
    console.log(`\nOnce more, alone: ${name}`);
    // A file that failed as a whole bears its own name.
    const isFile = relative("", name) === file;
    const again = await walk({
      files: [file],
      testNamePatterns: isFile ? undefined : new RegExp(`^${RegExp.escape(name)}$`),
    });
    const wasWalked = isFile || again.some((it) => it.name === name);
    if (wasWalked && again.every(({ passed }) => passed)) shaky.push({ name, file, passed: true });
  }
} else {
  console.log("\nSo many failures have one cause: the other journeys were left out.");
}

const failed = failures.length - shaky.length;
for (const { name, file } of shaky) console.log(`shaky: ${name} (${file})`);
console.log(`ℹ pass ${walks.length - failed}\nℹ fail ${failed}`);
process.exitCode = failed || !walks.length ? 1 : 0;

async function walk(options: Parameters<typeof run>[0]) {
  const walked: Walk[] = [];
  const stop = new AbortController();
  for await (const { type, data } of run({ ...options, signal: stop.signal })) {
    if (type === "test:pass" || type === "test:fail") {
      if (stop.signal.aborted) continue;
      const { name, entryFile, file = "" } = data;
      const passed = type === "test:pass";
      walked.push({ name, file: relative("", entryFile ?? file), passed });
      if (passed) continue;
      console.log(`✗ ${name}\n${inspect(data.details.error.cause ?? data.details.error)}`);
      if (walked.filter((it) => !it.passed).length === tooMany) stop.abort();
    } else if ((type === "test:diagnostic" || type === "test:stderr") && data.file) {
      console.log(data.message.trimEnd());
    }
  }
  return walked;
}
