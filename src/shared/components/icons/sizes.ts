/** Points of each icon size; spinners and close buttons share them. */
export const ICON_SIZES = { xxs: 8, s: 12, m: 16, l: 20, xl: 24, xxl: 32 } as const;

export type IconSize = keyof typeof ICON_SIZES;
