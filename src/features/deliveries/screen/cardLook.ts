/** Of the cards and banners on a package's screen. */
export const DELIVERY_CARD_LOOK = {
  backgroundColor: "bg-fill",
  borderRadius: "radius-20",
  borderWidth: 0.5,
  borderColor: "border-image",
} as const;
