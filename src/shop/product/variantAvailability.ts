export const VariantAvailability = { Unavailable: 0, SoldOut: 1, Available: 2 } as const;
export type VariantAvailability = (typeof VariantAvailability)[keyof typeof VariantAvailability];

export const isProductSoldOut = (availability?: VariantAvailability) =>
  availability === VariantAvailability.SoldOut;
