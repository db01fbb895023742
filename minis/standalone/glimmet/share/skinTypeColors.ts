/**
 * Gives the share card its colours by skin type: a strong and a light one, from which the accent
 * and the page's gradient are made. They must be written as # and six hex digits, because one
 * function appends two digits and another cuts the text at fixed places.
 */
interface SkinTypeColors {
  background: string;
  lighter: string;
}

const byType: { readonly [skinType: string]: SkinTypeColors } = {
  Combination: { background: "#014E6B", lighter: "#E5F3F8" },
  Dry: { background: "#404040", lighter: "#F0F0F0" },
  Normal: { background: "#5D6965", lighter: "#EDF0EF" },
  Oily: { background: "#0B6DD1", lighter: "#E6F1FF" },
  Sensitive: { background: "#C1AEE7", lighter: "#F5F0FF" },
};
const other: SkinTypeColors = { background: "#5D3FD3", lighter: "#F6F3FF" };

/**
 * The skin type may be any text. Without hasOwn, "constructor" would find a member that every
 * object inherits; now it gets the other colours, and so does "dry", as case counts.
 */
const colorsOf = (skinType: string) => (Object.hasOwn(byType, skinType) && byType[skinType]) || other;

export const getSkinTypeBackgroundColor = (skinType: string) => colorsOf(skinType).background;
export const getLighterColor = (skinType: string) => colorsOf(skinType).lighter;
/**
 * The two digits added are the alpha: hex 30 is 48 of 255, about 19%.
 */
export const getAccentColor = (skinType: string) => `${colorsOf(skinType).background}30`;

/** From the top down. */
export const getScreenBackgroundGradient = (skinType: string) =>
  [
    withAlpha(getSkinTypeBackgroundColor(skinType), 0.08),
    withAlpha(getLighterColor(skinType), 0.15),
    "rgba(255, 255, 255, 0.8)",
    "#FFFFFF",
  ] as const;

function withAlpha(color: string, alpha: number) {
  // Reads the pairs after the #: "#0B6DD1" gives 11, 109 and 209.
  const [r, g, b] = [1, 3, 5].map((start) => Number.parseInt(color.slice(start, start + 2), 16));
  return `rgba(${r}, ${g}, ${b}, ${alpha})`;
}
