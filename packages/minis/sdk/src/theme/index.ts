export { ThemeProvider } from "@app/theme-kit";
export {
  ANIMATION_DURATION_SHORT,
  BOUNCE_ANIMATION_DURATIONS,
  INCOMING_EASING,
  STANDARD_EASING,
} from "@/core/theme/motion";
export { Palette } from "@/core/theme/palette";
export { Shadows, type ShadowVariant } from "@/core/theme/shadows";
export { type TextVariant, TextVariants } from "@/core/theme/textVariants";
export * from "./colors";
export * from "./constants";
export * from "./sizes";
export * from "./spacing";
export * from "./theme";
export * from "./useTextScaleSettings";
