export * from "./getIconOverrideStyles";
export * from "./Icon";
export * from "./iconsMap";
