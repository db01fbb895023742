import { createThemeKit } from "@app/theme-kit";
import { breakpoints } from "@/core/breakpoints";
import { ButtonVariants as appButtonVariants } from "@/core/theme/buttonVariants";
import { fontOfWeight } from "@/core/theme/fontOfWeight";
import { Shadows } from "@/core/theme/shadows";
import { TextVariants } from "@/core/theme/textVariants";
import { DarkModeColors, LightModeColors } from "./colors";
import { BorderRadii } from "./sizes";
import { Spacing } from "./spacing";

/** Minis draw the same buttons as the app, and have a name of their own for those on pictures. Small pills are lower. */
export const ButtonVariants = {
  ...appButtonVariants,
  overlay: appButtonVariants.blurred,
  buttonSmall: { ...appButtonVariants.buttonSmall, lineHeight: 16 },
} as const;

export type ButtonVariant = Exclude<keyof typeof ButtonVariants, "buttonSmall">;

const shared = {
  spacing: Spacing,
  borderRadii: BorderRadii,
  textVariants: TextVariants,
  buttonVariants: ButtonVariants,
  shadowVariants: Shadows,
  breakpoints,
  fontOfWeight,
} as const;

export type MinisTheme = typeof shared & {
  readonly type: "light" | "dark";
  /** Of the status bar's content. */
  readonly barStyle: "dark-content" | "light-content";
  readonly colors: typeof LightModeColors;
};

/** What minis look like, whichever SDK they are written with: the app, and the names that minis know its tokens by. */
export const theme: MinisTheme = {
  ...shared,
  type: "light",
  barStyle: "dark-content",
  colors: LightModeColors,
};
export const darkTheme: MinisTheme = {
  ...shared,
  type: "dark",
  barStyle: "light-content",
  colors: DarkModeColors,
};

export const { useTheme, useResolver, useResponsiveProp } = createThemeKit<MinisTheme>(theme);
