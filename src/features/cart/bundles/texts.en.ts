export default {
  Products: {
    Bundles: {
      IncludedInBundleSection: { Title: "What’s in the set", Quantity: "%{quantity}×" },
      BundleTogether: {
        Title: "Also sold in a set",
        Contents: "With %{products}",
        Several: "%{quantity}\u00a0×\u00a0%{title}",
      },
    },
  },
};
