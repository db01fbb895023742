export type * from "@app/minis-platform";
export * from "./basics";
export * from "./data";
export * from "./layers";
export * from "./theme";
