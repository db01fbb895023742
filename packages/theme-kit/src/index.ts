export { createThemeKit, ThemeProvider } from "./kit";
export type { BoxStyleProps, TextStyleProps } from "./props";
export type { KitTextVariant, KitTheme, Responsive } from "./theme";
