export type * from "@app/minis-platform";
export * from "./api";
export * from "./choices";
export * from "./host";
export * from "./icons";
export * from "./modal";
export * from "./theme";
export * from "./trust";
export * from "./views";
