// Checks who leans on whom: a room imports from its own floor and those below, and only types from above.
import { posix } from "node:path";
import { readSources, report } from "./files.mts";

const floors = {
  "src/app": 9,
  "src/developer": 9,
  "src/features": 8,
  "src/shop": 7,
  "src/navigation": 6,
  "src/shared": 5,
  "src/analytics": 4,
  "src/network": 3,
  "src/observability": 2,
  "src/core": 1,
  "src/platform": 1,
};

const phoneRooms = /^src\/(platform|shared\/components)\//;
const nativePackage = /^(expo-|react-native-|lottie-react-native|@bugsnag\/|@react-native-|@preeternal\/)/;
/** Native packages that work in a browser as they are, and so need no twin. */
const worksEverywhere = [
  "@react-native-async-storage/async-storage",
  "expo-device",
  "expo-image",
  "expo-linear-gradient",
  "expo-localization",
  "react-native-gesture-handler",
  "react-native-reanimated",
  "react-native-safe-area-context",
  "react-native-screens",
  "react-native-svg",
  "react-native-worklets",
];

// An import or export with its names, an `import()` or a `require()`.
const imports =
  /^(?:import|export)\s+(?:(type\s)?([^;"']*?)\sfrom\s+)?["']([^"']+)["']|\b(?:import|require)\(\s*["']([^"']+)["']/gm;

const findings: string[] = [];
for (const { path, text } of readSources("{src,packages,minis}/**/*.{ts,tsx}")) {
  if (/\.test\.tsx?$|^src\/testing\//.test(path)) continue;
  for (const match of text.matchAll(imports)) {
    const [, isType, names = "", staticTarget, lazyTarget] = match;
    if (isType || namesOnlyTypes(names)) continue;
    const fault = whatIsWrong(path, resolve(path, staticTarget ?? lazyTarget ?? ""));
    if (fault) findings.push(`${path}:${text.slice(0, match.index).split("\n").length} ${fault}`);
  }
}
report(findings, "Every room leans on its own floor and those below");

function whatIsWrong(path: string, target: string) {
  if (!path.startsWith("src/")) {
    return target.startsWith("src/") && "runs without the app: it can't import from src/";
  }
  if (nativePackage.test(target) && !worksEverywhere.includes(target) && !phoneRooms.test(path)) {
    return `imports the native package ${target}: go through a module in src/platform/`;
  }
  const [floor, targetFloor] = [floorOf(path), floorOf(target)];
  if (targetFloor > floor) return `leans on ${target}, ${targetFloor - floor} floors up: only types may`;
  const [feature, targetFeature] = [path, target].map((it) => /^src\/features\/([^/]+)/.exec(it)?.[1]);
  if (feature && targetFeature && feature !== targetFeature && /\/(screens|texts\.en)$/.test(target)) {
    return `takes ${target}, which only src/app/ joins`;
  }
}

function resolve(from: string, target: string) {
  if (target.startsWith("@/")) return target.replace("@", "src");
  return target.startsWith(".") ? posix.join(posix.dirname(from), target) : target;
}

function floorOf(path: string) {
  const room = path.split("/").slice(0, 2).join("/");
  return floors[room as keyof typeof floors] ?? 0;
}

/** `{ type A, type B }` */
function namesOnlyTypes(names: string) {
  const inBraces = /^\{([^}]*)\}$/.exec(names.trim())?.[1];
  return inBraces?.split(",").every((name) => !name.trim() || name.trim().startsWith("type ")) ?? false;
}
