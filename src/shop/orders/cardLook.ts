/** Of the cards of orders and packages in a feed. */
export const cardLook = {
  backgroundColor: "bg-fill",
  borderRadius: "radius-20",
  borderWidth: 0.5,
  borderColor: "border-image",
  shadow: "s",
} as const;
