export default {
  Header: {
    BackA11yLabel: "Back",
    CloseA11yLabel: "Close",
  },
};
