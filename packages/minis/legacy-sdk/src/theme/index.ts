// Both SDKs have one theme, which knows its tokens by the names of either.

export type {
  ButtonSize,
  ButtonVariant,
  ColorToken,
  IconSize,
  MinisTheme,
  RadiusToken,
  SpacingToken,
  TextVariant,
} from "@app/minis-sdk";
export {
  BorderRadii,
  ButtonVariants,
  buttonSizeVariants,
  DarkModeColors,
  darkTheme,
  ICON_SIZES,
  LightModeColors,
  MIN_BORDER_WIDTH,
  MINIS_SANDBOX_REZE_GID,
  Palette,
  Shadows,
  Spacing,
  TEXT_ENTERING_ANIMATION,
  TextVariants,
  ThemeProvider,
  theme,
  useTextScaleSettings,
  useTheme,
} from "@app/minis-sdk";
