export default {
  Collapsible: { ToggleA11yLabel: "Show or hide this section" },
};
