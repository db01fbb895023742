/** How an option was chosen. */
export const VariantSelectionMethod = { Dropdown: 0, Swatch: 1, OptionPill: 2 } as const;
export type VariantSelectionMethod = (typeof VariantSelectionMethod)[keyof typeof VariantSelectionMethod];
