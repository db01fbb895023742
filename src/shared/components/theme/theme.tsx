import { createThemeKit, type KitTheme, ThemeProvider } from "@app/theme-kit";
import { type ReactNode, useMemo } from "react";
import { breakpoints } from "@/core/breakpoints";
import { ButtonVariants } from "@/core/theme/buttonVariants";
import {
  type BaseColorToken,
  type ColorToken,
  colorsOf,
  dropColors,
  type ExtraColors,
} from "@/core/theme/colors";
import { fontOfWeight } from "@/core/theme/fontOfWeight";
import { Shadows } from "@/core/theme/shadows";
import { TextVariants } from "@/core/theme/textVariants";
import { isReadableOn } from "../images/colorTests";
import { BorderRadii, Spacing } from "./sizes";

export type { ButtonVariant } from "@/core/theme/buttonVariants";
export type { ColorToken } from "@/core/theme/colors";
export type { ShadowVariant } from "@/core/theme/shadows";
export type { TextVariant } from "@/core/theme/textVariants";
export type { RadiusToken, SpacingToken } from "./sizes";

const shared = {
  spacing: Spacing,
  borderRadii: BorderRadii,
  textVariants: TextVariants,
  buttonVariants: ButtonVariants,
  shadowVariants: Shadows,
  breakpoints,
  fontOfWeight,
} as const;

type ThemeWith<Token extends PropertyKey> = typeof shared & {
  readonly type: "light" | "dark";
  /** Of the status bar's content. */
  readonly barStyle: "dark-content" | "light-content";
  readonly colors: { readonly [Name in Token]: string };
};

export type AppTheme = ThemeWith<ColorToken>;

/** The base theme with more colours, in its light and its dark form. */
export function extendKelvorTheme<Extra extends ExtraColors>(extra: Extra) {
  type Theme = ThemeWith<BaseColorToken | keyof Extra>;
  const lightTheme: Theme = {
    ...shared,
    type: "light",
    barStyle: "dark-content",
    colors: colorsOf("light", extra),
  };
  const darkTheme: Theme = {
    ...shared,
    type: "dark",
    barStyle: "light-content",
    colors: colorsOf("dark", extra),
  };
  return { lightTheme, darkTheme };
}

const themes = extendKelvorTheme(dropColors);

export const tovoAppLightTheme: AppTheme = themes.lightTheme;
export const tovoAppDarkTheme: AppTheme = themes.darkTheme;

export const { useTheme, useResolver, useResponsiveProp } = createThemeKit<AppTheme>(tovoAppLightTheme);

export type ForcedTheme = "light" | "dark";

interface AppThemeProviderProps {
  children?: ReactNode;
  forceTheme?: ForcedTheme;
  lightTheme?: KitTheme;
  darkTheme?: KitTheme;
  /** What the texts stand on where it isn't the theme's own colour. */
  ground?: string;
}

/** Light unless forced to be dark, whatever the system's appearance and the themes further out. */
export function AppThemeProvider({
  children,
  forceTheme,
  lightTheme = tovoAppLightTheme,
  darkTheme = tovoAppDarkTheme,
  ground,
}: AppThemeProviderProps) {
  const theme = forceTheme === "dark" ? darkTheme : lightTheme;
  const readable = useMemo(() => (ground ? withReadableTexts(theme, ground) : theme), [theme, ground]);
  return <ThemeProvider theme={readable}>{children}</ThemeProvider>;
}

/** The faintest first. */
const texts = ["text-tertiary", "text-secondary", "text"] as const;

/** Texts that would be too faint on the colour are as strong as the next that isn't. */
function withReadableTexts<Theme extends KitTheme>(theme: Theme, ground: string): Theme {
  const colorOf = (token: string) => theme.colors[token] ?? "";
  const readable = texts.map((token, index) => [
    token,
    colorOf(texts.slice(index).find((each) => isReadableOn(colorOf(each), ground)) ?? "text"),
  ]);
  return { ...theme, colors: { ...theme.colors, ...Object.fromEntries(readable) } };
}
