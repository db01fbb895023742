export type * from "./actions.ts";
export type * from "./manifest.ts";
export type * from "./records.ts";
export { checkPlatformVersionCompatibility, getMinisPlatformVersions } from "./versions.ts";
