/** The versions of the minis platform that this app speaks, with commas between them. */
export const MINIS_PLATFORM_VERSIONS = "0.8.0";
