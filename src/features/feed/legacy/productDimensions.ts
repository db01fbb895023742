/** Of product pictures, in points. */
export const STANDARD_PRODUCT_DIMENSIONS = { width: 167, height: 167 };
export const THUMBNAIL_PRODUCT_DIMENSIONS = { width: 109, height: 109 };
