import type { TextStyle, ViewStyle } from "react-native";
import type { KitTheme, Responsive } from "./theme";

const spacing = [
  "margin",
  "marginTop",
  "marginBottom",
  "marginLeft",
  "marginRight",
  "marginHorizontal",
  "marginVertical",
  "marginStart",
  "marginEnd",
  "padding",
  "paddingTop",
  "paddingBottom",
  "paddingLeft",
  "paddingRight",
  "paddingHorizontal",
  "paddingVertical",
  "paddingStart",
  "paddingEnd",
] as const;
const gaps = ["gap", "rowGap", "columnGap"] as const;
const boxColors = [
  "backgroundColor",
  "borderColor",
  "borderTopColor",
  "borderBottomColor",
  "borderLeftColor",
  "borderRightColor",
  "shadowColor",
] as const;
const radii = [
  "borderRadius",
  "borderTopLeftRadius",
  "borderTopRightRadius",
  "borderBottomLeftRadius",
  "borderBottomRightRadius",
] as const;
const layout = [
  "flex",
  "flexDirection",
  "flexWrap",
  "flexGrow",
  "flexShrink",
  "flexBasis",
  "alignItems",
  "alignSelf",
  "alignContent",
  "justifyContent",
  "position",
  "top",
  "right",
  "bottom",
  "left",
  "zIndex",
  "width",
  "height",
  "minWidth",
  "minHeight",
  "maxWidth",
  "maxHeight",
  "aspectRatio",
  "overflow",
] as const;
const boxLooks = [
  "opacity",
  "borderWidth",
  "borderTopWidth",
  "borderBottomWidth",
  "borderLeftWidth",
  "borderRightWidth",
  "borderStyle",
  "shadowOffset",
  "shadowOpacity",
  "shadowRadius",
  "elevation",
] as const;
const textColors = ["color", "backgroundColor", "textDecorationColor"] as const;
const textLayout = [
  "flex",
  "flexGrow",
  "flexShrink",
  "flexBasis",
  "alignSelf",
  "width",
  "minWidth",
  "maxWidth",
] as const;
const textLooks = [
  "opacity",
  "textAlign",
  "textTransform",
  "textDecorationLine",
  "fontFamily",
  "fontSize",
  "fontStyle",
  "fontVariant",
  "letterSpacing",
  "lineHeight",
] as const;

/** How a prop's value becomes a style value. */
export type Kind = "spacing" | "color" | "radius" | "plain" | "variant" | "weight";

const ofKind = (kind: Kind, names: readonly string[]) => names.map((name) => [name, kind] as const);

export const boxProps = new Map<string, Kind>([
  ...ofKind("spacing", [...spacing, ...gaps]),
  ...ofKind("color", boxColors),
  ...ofKind("radius", radii),
  ...ofKind("plain", [...layout, ...boxLooks]),
]);

export const textProps = new Map<string, Kind>([
  ["variant", "variant"],
  ["fontWeight", "weight"],
  ...ofKind("spacing", spacing),
  ...ofKind("color", textColors),
  ...ofKind("plain", [...textLayout, ...textLooks]),
]);

type Tokens<Theme extends KitTheme, Names extends readonly string[], Token> = {
  [Name in Names[number]]?: Responsive<Theme, Token>;
};
type Plain<Theme extends KitTheme, Names extends readonly string[], Style> = {
  [Name in Names[number]]?: Responsive<Theme, Name extends keyof Style ? Style[Name] : never>;
};

export type BoxStyleProps<Theme extends KitTheme> = Tokens<
  Theme,
  typeof spacing | typeof gaps,
  keyof Theme["spacing"]
> &
  Tokens<Theme, typeof boxColors, keyof Theme["colors"]> &
  Tokens<Theme, typeof radii, keyof Theme["borderRadii"]> &
  Plain<Theme, typeof layout, ViewStyle> &
  Plain<Theme, typeof boxLooks, ViewStyle>;

export type TextStyleProps<Theme extends KitTheme> = {
  variant?: Responsive<Theme, keyof Theme["textVariants"]>;
  fontWeight?: Responsive<Theme, TextStyle["fontWeight"]>;
} & Tokens<Theme, typeof spacing, keyof Theme["spacing"]> &
  Tokens<Theme, typeof textColors, keyof Theme["colors"]> &
  Plain<Theme, typeof textLayout, ViewStyle> &
  Plain<Theme, typeof textLooks, TextStyle>;
