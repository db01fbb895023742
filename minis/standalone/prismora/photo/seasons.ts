/** Each season comes in three variations. */
export const SEASON_VARIATIONS = {
  winter: ["deep", "cool", "bright"],
  spring: ["bright", "light", "warm"],
  summer: ["cool", "light", "soft"],
  autumn: ["warm", "deep", "soft"],
} as const;

/** The palette's id, such as "deep-winter". */
export function buildSeasonId(variation: string, season: string) {
  const found = Object.entries(SEASON_VARIATIONS).find(([name]) => name === season.toLowerCase());
  const [name, variations = []] = found ?? [];
  const kind = variations.find((each) => each === variation.toLowerCase());
  if (!kind) {
    throw new Error(
      `Invalid season combination: ${variation}-${season}. Please check the variation and season values.`,
    );
  }
  return `${kind}-${name}`;
}
