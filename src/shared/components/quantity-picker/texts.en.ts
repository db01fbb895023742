export default {
  QuantityPicker: {
    AccessibilityLabel: "Quantity",
    Button: {
      AccessibilityLabel: {
        Delete: "Remove",
        Decrement: "One less",
        Increment: "One more",
      },
    },
  },
};
