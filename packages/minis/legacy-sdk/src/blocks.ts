// Blocks that minis draw into the app's own pages.
export * from "./blocks/index";
export * from "./targets";
