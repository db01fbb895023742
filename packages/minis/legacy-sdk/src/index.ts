export type * from "@app/minis-platform";
export * from "./basics";
export * from "./bridge";
export * from "./data";
export * from "./hooks";
export * from "./layers";
export * from "./theme";
export * from "./web-view";
