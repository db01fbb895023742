/** Of the order page's cards. */
export const ORDER_PAGE_CARD_LOOK = {
  backgroundColor: "bg",
  borderRadius: "radius-20",
  borderWidth: 0.5,
  borderColor: "border-image",
  shadow: "xsSurface",
} as const;
