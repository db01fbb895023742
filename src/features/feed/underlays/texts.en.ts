export default {
  SectionCard: { GiftA11yLabel: "Open the gift" },
};
