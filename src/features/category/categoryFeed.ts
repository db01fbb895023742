/** The feed of all categories. Home loads its first page ahead, which the screen finds only if both ask the same. */
export const CATEGORY_FEED = { id: "category", first: 3 } as const;
