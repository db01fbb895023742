export default {
  BannerPrompt: { CloseA11yLabel: "Dismiss" },
};
