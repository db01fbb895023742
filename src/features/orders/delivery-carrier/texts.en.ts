export default {
  DeliveryScreen: {
    Carrier: { Copy: "Copy the tracking number", Copied: "Tracking number copied" },
    Pickup: { Title: "Pick it up here", Map: "Show it on a map" },
  },
};
