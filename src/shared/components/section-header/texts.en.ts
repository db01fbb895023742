export default {
  SectionHeader: { ActionButtonLabel: "See all", ActionA11yHint: "Opens %{title}" },
};
