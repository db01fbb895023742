/** The titles of a cart's sheets are whole sentences. */
export const cartSheetHeader = { titleTextVariant: "subtitle", titleNumLines: 2 } as const;
