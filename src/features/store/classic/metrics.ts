/** How far the page's sheet covers the picture, in points. */
export const OVERLAP = 24;
