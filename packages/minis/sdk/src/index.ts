export type * from "@app/minis-platform";
export * from "./icons";
export * from "./theme";
export * from "./trust";
export * from "./views";
