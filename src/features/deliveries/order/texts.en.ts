export default {
  DeliveryScreen: {
    OrderCard: {
      ViewOrderDetails: "See the whole order",
      RemainingItems: {
        one: "%{count} more item comes separately",
        other: "%{count} more items come separately",
      },
      AllItems: { one: "%{count} item in this order", other: "%{count} items in this order" },
    },
  },
};
