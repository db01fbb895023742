export default {
  Products: {
    RemoveButton: {
      AccessibilityLabel: "Remove",
      AccessibilityHint: "Removes %{productTitle} from your recently viewed products",
    },
    SimilarToButton: { Label: "Show similar" },
  },
};
