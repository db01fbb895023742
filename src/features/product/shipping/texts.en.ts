// The sign of who stands by the day follows.
const line = {
  freeDelivery: "Free delivery by %{maxDeliveryDays}",
  paidDelivery: "Here by %{maxDeliveryDays} for %{amount}",
  unknownShippingCost: "Here by %{maxDeliveryDays}",
};
const arrivesBeforeChristmas = "In time for Christmas";

export default {
  Store: {
    PredictedShippingSection: {
      ArrivesBeforeChristmas: arrivesBeforeChristmas,
      HolidayLine: line,
      TovoPromiseLine: line,
      TovoPromiseLineNext: { ...line, arrivesBeforeChristmas },
      UnbrandedLine: line,
      UnbrandedLineNext: { ...line, arrivesBeforeChristmas },
    },
    ShippingFacts: {
      NoShippingFactsLabel: "The store tells the cost of delivery at checkout",
      ShippingNotAvailableLabel: "The store doesn’t send this to your address",
      Trust: { FreeInStorePickupLabel: "Free pickup at the store in %{location}" },
    },
  },
};
