export type * from "@app/minis-platform";
export * from "./theme";
