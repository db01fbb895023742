// Home loads the first pages of these feeds ahead. Their screens find them only if both ask the same.

/** The feed of all categories. */
export const CATEGORY_FEED = { id: "category", first: 3 } as const;
/** What is on sale. */
export const DEALS_FEED = { id: "deals", first: 4, args: "{}" } as const;
