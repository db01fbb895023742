// `node scripts/run.mjs <name>` installs what is missing, then runs the script of that name with the project's
// own Node. Plain JavaScript and Node's own modules: it starts before anything is installed, in an older Node.
import { spawn, spawnSync } from "node:child_process";
import { readFileSync } from "node:fs";
import { delimiter, join } from "node:path";
import { fileURLToPath } from "node:url";

const root = fileURLToPath(new URL("..", import.meta.url));
process.chdir(root);

const [major, minor] = process.versions.node.split(".").map(Number);
if (major < 20 || (major === 20 && minor < 20)) {
  stop(`Tovo needs Node 20.20 or newer, and this is ${process.version}. Install it from https://nodejs.org.`);
}

if (packagesMissing()) {
  const fresh = !readJson("node_modules/.package-lock.json");
  console.log(`Installing packages${fresh ? ". The first time takes a few minutes" : ""} …`);
  // "ci" takes the lock file as it is; on a filled folder "--no-save" does the same, but keeps what is there.
  const result = spawnSync("npm", fresh ? ["ci"] : ["install", "--no-save"], {
    stdio: "inherit",
    shell: true,
  });
  if (result.status !== 0) stop("The packages could not be installed: npm says why above.");
  if (packagesMissing()) {
    stop("package.json and package-lock.json ask for different packages. Run `npm install` and commit both.");
  }
}

process.env.PATH = join(root, "node_modules", ".bin") + delimiter + process.env.PATH;
const [script, ...options] = process.argv.slice(2);
const file = new URL(`${script}.mts`, import.meta.url);
if (process.features.typescript) {
  process.argv = [process.argv[0], fileURLToPath(file), ...options];
  await import(file.href).catch((error) => {
    // A plain error is a sentence for the user; another kind is a fault in the script.
    if (error.constructor !== Error) throw error;
    stop(error.message);
  });
} else {
  const child = spawn("node", [fileURLToPath(file), ...options], { stdio: "inherit" });
  // The child ends what it started, and this one waits for it.
  for (const signal of ["SIGINT", "SIGTERM", "SIGHUP"]) process.on(signal, () => child.kill(signal));
  child.on("exit", (code) => process.exit(code ?? 1));
}

/** Whether the lock file asks for something that is not installed. */
function packagesMissing() {
  const wanted = readJson("package-lock.json")?.packages;
  if (!wanted) {
    stop("package-lock.json is missing or damaged. Restore it with `git checkout package-lock.json`.");
  }
  const installed = readJson("node_modules/.package-lock.json")?.packages ?? {};
  return Object.entries(wanted).some(([path, { version, optional }]) => {
    if (!path.startsWith("node_modules/")) return false;
    return installed[path] ? installed[path].version !== version : !optional;
  });
}

function readJson(path) {
  try {
    return JSON.parse(readFileSync(path, "utf8"));
  } catch {
    return undefined;
  }
}

function stop(sentence) {
  console.error(sentence);
  process.exit(1);
}
