/** What artists sell, and the words by which it is found. */
export const PRODUCT_CATEGORIES = {
  apparel: {
    id: "apparel",
    label: "Apparel",
    keywords: ["merchandise", "apparel", "clothing", "t-shirt", "hoodie"],
  },
  music: { id: "music", label: "Music", keywords: ["vinyl", "album", "record", "cd", "digital"] },
  collectibles: {
    id: "collectibles",
    label: "Collectibles",
    keywords: ["collectible", "limited edition", "exclusive", "rare"],
  },
  accessories: {
    id: "accessories",
    label: "Accessories",
    keywords: ["accessory", "phone case", "poster", "sticker", "pin"],
  },
} as const;

/**
 * One of the four entries above. `as const` keeps each keyword list a tuple, so
 * `useCategoryProducts` can take the first keyword as a certain string: for an artist named Moss,
 * music asks for "Moss vinyl".
 */
export type ProductCategory = (typeof PRODUCT_CATEGORIES)[keyof typeof PRODUCT_CATEGORIES];
