/** Alone on a page of the feed, in the grid of the profile, and as a page of its own. */
export type CardVariant = "full" | "grid" | "preview";

export const VariantLayout = {
  full: ["full"],
  grid: ["grid"],
  preview: ["preview"],
} as const satisfies Record<string, readonly CardVariant[]>;

export const isVariantOf = (layout: readonly CardVariant[], variant: CardVariant) => layout.includes(variant);
