/** Feeds of the local server, each with a page of its own. Their sections together show all that a feed can hold. */
export const feedIds = [
  "showcase",
  "pdp",
  "offers",
  "minis",
  "deals",
  "category",
  "following",
  "tracking_tab",
  "ads_landing",
  "upi_cluster",
];
