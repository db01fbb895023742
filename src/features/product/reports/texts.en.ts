export default {
  Store: {
    ShippingFacts: {
      Trust: {
        DeliverySameDay: "same-day delivery",
        DeliveryRangeShort: "%{minDeliveryDays}–%{maxDeliveryDays} d",
        DeliveryRangeLong: "%{minDeliveryDays}–%{maxDeliveryDays} days",
        DeliveryDaysShort: "%{deliveryDays} d",
        DeliveryDaysLong: { one: "%{deliveryDays} day", other: "%{deliveryDays} days" },
        FreeShipping: {
          WithoutDeliveryRange: "Free shipping",
          WithDeliveryRange: {
            Short: "Free shipping, %{deliveryRange}",
            Long: "Free shipping in %{deliveryRange}",
          },
        },
        ShippingCost: {
          WithoutDeliveryRange: "%{shippingCost} shipping",
          WithDeliveryRange: {
            Short: "%{shippingCost} shipping, %{deliveryRange}",
            Long: "%{shippingCost} shipping in %{deliveryRange}",
          },
        },
      },
    },
  },
};
