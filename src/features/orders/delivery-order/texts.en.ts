export default {
  DeliveryScreen: {
    OrderCard: {
      ViewOrderDetails: "See the whole order",
      RemainingItems: { one: "%{count} more item comes apart", other: "%{count} more items come apart" },
      AllItems: { one: "%{count} item in this order", other: "%{count} items in this order" },
    },
  },
};
