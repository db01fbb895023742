export default {
  Checkout: { AddACard: { Save: "Save card and continue", ThisStore: "This store" } },
};
