export default {
  Filters: {
    Title: "Filters",
    Footer: { ResetCTA: "Reset", ClearAllCTA: "Clear all", ShowResultsCTA: "Show results" },
  },
};
