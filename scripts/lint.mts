// Looks for every kind of fault, also after one has been found.
import { spawnSync } from "node:child_process";

const checks = ["biome check", "node scripts/floors.mts", "node scripts/texts.mts"];
const failed = checks.filter((check) => spawnSync(check, { shell: true, stdio: "inherit" }).status !== 0);
process.exitCode = failed.length ? 1 : 0;
