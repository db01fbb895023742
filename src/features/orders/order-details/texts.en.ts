export default {
  OrderManagement: {
    DeliveryCard: { A11yHint: "Shows where the package is" },
    OrderDetailsSection: {
      Of: "%{index} of %{total}",
      MarkAsDelivered: "Mark as delivered",
      OrderDetailsNotFound: "What’s inside isn’t known for this package.",
    },
  },
};
