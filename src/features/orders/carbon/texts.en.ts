export default {
  CarbonDetails: {
    Title: "Carbon offset",
    Emissions: "Every package causes emissions on its way from the store to your door.",
    Offset:
      "For this order they are offset: as much carbon is taken out of the air, or kept from getting there, as the delivery caused.",
    Cost: "This costs you nothing, and there’s nothing you need to do.",
  },
};
