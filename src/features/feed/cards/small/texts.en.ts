export default {
  SectionFooter: {
    ActionA11yLabel: "%{sectionFooterTitle}",
    ActionA11yHint: "Opens %{title}",
  },
};
