const tagOf = (text: string) => text.toLowerCase().replace(/\s+/g, "_");

/** How reports name a skin type, such as "skin_type_very_dry". */
export const skinTypeTag = (skinType: string) => `skin_type_${tagOf(skinType)}`;

/** The same for a product, such as "rose_clay_soap|top_rated". */
export const productTag = (title: string, category = "unknown_category") =>
  `${tagOf(title)}|${tagOf(category)}`;
