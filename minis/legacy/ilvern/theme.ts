import { LightModeColors, theme } from "@app/minis-legacy-sdk";

/** Merchants write their charts for white pages. */
export const lightTheme = { ...theme, colors: LightModeColors };
