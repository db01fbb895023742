export type * from "@app/minis-platform";
export * from "./api";
export * from "./host";
