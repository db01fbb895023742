const promised = {
  freeDelivery: "Free delivery by %{maxDeliveryDays}, promised by",
  paidDelivery: "Here by %{maxDeliveryDays} for %{amount}, promised by",
  unknownShippingCost: "Here by %{maxDeliveryDays}, promised by",
};
const expected = {
  freeDelivery: "Free delivery by %{maxDeliveryDays}",
  paidDelivery: "Here by %{maxDeliveryDays} for %{amount}",
  unknownShippingCost: "Here by %{maxDeliveryDays}",
};
const arrivesBeforeChristmas = "In time for Christmas";

export default {
  Store: {
    PredictedShippingSection: {
      ArrivesBeforeChristmas: arrivesBeforeChristmas,
      HolidayLine: { paidDelivery: promised.paidDelivery, unknownShippingCost: promised.unknownShippingCost },
      TovoPromiseLine: promised,
      TovoPromiseLineNext: { ...promised, arrivesBeforeChristmas },
      UnbrandedLine: expected,
      UnbrandedLineNext: { ...expected, arrivesBeforeChristmas },
    },
    ShippingFacts: {
      NoShippingFactsLabel: "The store tells the cost of delivery at checkout",
      ShippingNotAvailableLabel: "The store doesn’t send this to your address",
      Trust: { FreeInStorePickupLabel: "Free pickup at the store in %{location}" },
    },
  },
};
