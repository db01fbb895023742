export type * from "./actions.ts";
export type * from "./manifest.ts";
export type * from "./records.ts";
export { MINIS_PLATFORM_VERSIONS } from "./versions.ts";
