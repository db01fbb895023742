// Checks who leans on whom: a room uses what stands below it, and from above only types.
import { posix } from "node:path";
import { readSources, report } from "./files.mts";

/** From the top down. Rooms on one line may use each other. A new feature gets a line above all that it uses. */
const floors = [
  "app developer",

  // Where the shopper comes in. These bring together what stands below.
  "features/onboarding", // from the first start to home
  "features/home", // the feed that the app opens with
  "features/account", // the Account tab and the settings
  "features/notifications", // pushes, and the page behind the bell
  "features/agent", // the shopping agent, and the tab bar in which it is asked
  "features/minis", // small apps within the app
  "features/rewards", // the pages about Tovo Cash
  "features/category", // the pages of a category and of a sale

  // From a product to its parcel. Each shows or offers something of those below.
  "features/checkout", // pays a cart, and ends in an order
  "features/product", // a product's page
  "features/returns", // sends back what an order brought
  "features/deliveries", // the parcels of orders, on their way
  "features/orders", // orders, and what became of them
  "features/cart", // carts, sets and what goes well with them
  "features/store", // a store's page, its offers and its own website
  "features/search", // search, its filters and results
  "features/lists", // favourites and other lists of products
  "features/reviews", // what shoppers say

  // Who the shopper is, and how they pay.
  "features/login",
  "features/passkeys",
  "features/pay", // the wallet: cards, addresses, instalments

  // What pages are made of.
  "features/mini-entry-points", // the ways into minis on the pages of others
  "features/promotions", // what pages advertise, and how its cash is claimed
  "features/feed", // sections and cards as the server arranges them
  "features/shoppable-video", // the video that a section opens
  "features/feedback", // says that something isn't wanted, or is wrong
  "features/order-import", // mailboxes, from which orders come by themselves
  "features/shopping-event", // the dress of the app during a sale
  "features/terms",

  "shop",
  "navigation",
  "shared",
  "analytics",
  "network",
  "observability",
  "core platform",
].map((rooms) => rooms.split(" ").map((room) => `src/${room}/`));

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
/** What minis may use of them, beside their SDK. It has the rest of the phone, and guards it. */
const nativeForMinis = [
  "@react-native-community/slider",
  "expo-linear-gradient",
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

const sources = [...readSources("{src,packages,minis}/**/*.{graphql,ts,tsx}")].filter(
  ({ path }) => !/\.test\.tsx?$|^src\/(testing|assets)\//.test(path),
);
/** The app and the minis have a schema each, so their fragments can share names. */
const fragmentOf = (path: string, name = "") => `${path.startsWith("src/") ? "app" : "minis"} ${name}`;
const fragments = new Map(
  sources.flatMap(({ path, text }) =>
    [...text.matchAll(/^fragment (\w+) on /gm)].map(([, name]) => [fragmentOf(path, name), path] as const),
  ),
);

const findings: string[] = [];
for (const { path, text } of sources) {
  for (const { index, target } of path.endsWith(".graphql") ? spreadsIn(text, path) : importsIn(text, path)) {
    const fault = whatIsWrong(path, target);
    if (fault) findings.push(`${path}:${text.slice(0, index).split("\n").length} ${fault}`);
  }
}
report(findings, "Every room leans on those below it");

/** A document imports the fragments that it spreads. */
function spreadsIn(text: string, path: string) {
  return [...text.matchAll(/\.\.\.(\w+)/g)].map(({ index, 1: name }) => ({
    index,
    target: fragments.get(fragmentOf(path, name)) ?? "",
  }));
}

function importsIn(text: string, path: string) {
  return [...text.matchAll(imports)].flatMap((match) => {
    const [, isType, names = "", staticTarget, lazyTarget] = match;
    if (isType || namesOnlyTypes(names)) return [];
    return { index: match.index, target: resolve(path, staticTarget ?? lazyTarget ?? "") };
  });
}

function whatIsWrong(path: string, target: string) {
  if (path.startsWith("minis/")) return whatIsWrongInMini(path, target);
  if (!path.startsWith("src/")) {
    if (!target.startsWith("src/")) return;
    if (!path.startsWith("packages/minis/")) return "runs without the app: it can't import from src/";
    // What minis are written with runs inside the app, on its ground.
    return !/^src\/(core|platform)\//.test(target) && `leans on ${target}, above src/core/ and src/platform/`;
  }
  if (nativePackage.test(target) && !worksEverywhere.includes(target) && !phoneRooms.test(path)) {
    return `imports the native package ${target}: go through a module in src/platform/`;
  }
  if (floorOf(path) < 0) return "stands on no floor yet: scripts/floors.mts lists them";
  if (floorOf(target) >= 0 && floorOf(target) < floorOf(path)) {
    return `leans on ${target}, which stands above it: only types may`;
  }
  const [feature, targetFeature] = [path, target].map((it) => /^src\/features\/([^/]+)/.exec(it)?.[1]);
  if (feature && targetFeature && feature !== targetFeature && /\/(screens|texts\.en)$/.test(target)) {
    return `takes ${target}, which only src/app/ joins`;
  }
}

function whatIsWrongInMini(path: string, target: string) {
  const [mini = ""] = /^minis\/[^/]+\/[^/]+\//.exec(path) ?? [];
  const isOwn =
    target.startsWith(mini) || (path.endsWith(".graphql") && target.startsWith("packages/minis/"));
  if (/^(src|packages|minis)\//.test(target) && !isOwn) return `leans on ${target}: a mini has its SDK alone`;
  if (/^@app\/(?!minis-)/.test(target)) return `leans on ${target}, which is no package for minis`;
  if (nativePackage.test(target) && !nativeForMinis.includes(target)) {
    return `imports the native package ${target}: the mini's SDK has what it needs of the phone`;
  }
}

function resolve(from: string, target: string) {
  if (target.startsWith("@/")) return target.replace("@", "src");
  return target.startsWith(".") ? posix.join(posix.dirname(from), target) : target;
}

function floorOf(path: string) {
  return floors.findIndex((rooms) => rooms.some((room) => path.startsWith(room)));
}

/** `{ type A, type B }` */
function namesOnlyTypes(names: string) {
  const inBraces = /^\{([^}]*)\}$/.exec(names.trim())?.[1];
  return inBraces?.split(",").every((name) => !name.trim() || name.trim().startsWith("type ")) ?? false;
}
