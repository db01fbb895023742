export default {
  OrderFirstOrderDetails: { CloseButtonA11yLabel: "Close" },
};
