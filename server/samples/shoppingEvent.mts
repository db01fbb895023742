import { runState } from "../state.mts";
import { picture } from "./pictures.mts";

const HOUR = 3_600_000;

const banner = picture(
  "spring-edit-banner",
  "banner",
  342,
  ["tulip", "dress", "bouquet", "sandal"],
  "Spring Edit",
);
const tallBanner = picture(
  "spring-edit-tall-banner",
  "poster",
  342,
  ["dress", "tulip", "sandal"],
  "Spring Edit",
);
const card = picture("spring-edit-card", "cover", 318, ["bouquet", "handbag", "butterfly"], "Spring Edit");
const quickLink = picture("spring-edit-offers", "logo", 342, ["tulip"], "Offers");

/** It ends a day after the server has started. */
export const shoppingEvent = runState("shoppingEvent", () => ({
  handle: "spring-edit",
  endDate: new Date(Date.now() + 30 * HOUR).toISOString(),
  destinationUrl: "tovoapp://shopping-event?active-event=spring-edit",
  texts: {
    bannerTitle: "The Spring Edit",
    expandedBannerSubtitle: "Fresh finds and up to 30% off until tomorrow",
    countdownText: null,
  },
  media: [
    { handle: "top_banner_background_image_app", url: tallBanner.url, backgroundColor: "#8c2f5b" },
    { handle: "top_short_banner_background_image_app", url: banner.url, backgroundColor: "#8c2f5b" },
    { handle: "card_background_image_app", url: card.url, backgroundColor: "#8c2f5b" },
    { handle: "offers_quick_link_image_app", url: quickLink.url, backgroundColor: null },
    { handle: "offers_quick_link_background_app", url: null, backgroundColor: "#8c2f5b" },
  ],
  discovery: {
    topBannerEnabled: true,
    topBannerOnExploreAndCategoryPagesEnabled: true,
    backgroundAnimationEnabled: false,
  },
  /** A campaign's handle. */
  giveaway: "spring-gift",
}));
