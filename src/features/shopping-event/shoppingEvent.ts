import type {
  Eligibility,
  RewardVoucherCampaignCustomizationMediumTypeEnum,
  RewardVoucherCampaignScreenNameTypeEnum,
} from "@app/schema";
import type { MoneyV2 } from "@/core/money";

/** A time of sales, such as a summer sale, that the server dresses parts of the app for. */
export interface ShoppingEvent {
  handle: string;
  endDate?: string | null;
  /** Opens the event's own page in the app. */
  destinationUrl?: string | null;
  texts?: {
    bannerTitle?: string | null;
    expandedBannerSubtitle?: string | null;
    /** Stands where the countdown would. */
    countdownText?: string | null;
  } | null;
  media?: readonly ShoppingEventMedia[] | null;
  discovery?: {
    topBannerEnabled?: boolean | null;
    topBannerOnExploreAndCategoryPagesEnabled?: boolean | null;
    backgroundAnimationEnabled?: boolean | null;
  } | null;
  /** Cash that the user can claim while the event runs. */
  giveaway?: ShoppingEventGiveaway | null;
}

interface ShoppingEventMedia {
  handle: string;
  url?: string | null;
  backgroundColor?: string | null;
}

interface ShoppingEventGiveaway {
  handle: string;
  eligibility?: Eligibility | null;
  knownVoucherAmount?: MoneyV2 | null;
  screenCustomizations?: readonly ScreenCustomization[] | null;
}

interface ScreenCustomization {
  screenName: RewardVoucherCampaignScreenNameTypeEnum;
  medium: RewardVoucherCampaignCustomizationMediumTypeEnum;
  name: string;
  value: string;
}

/** What the event's media are for. */
export const MediaHandle = {
  TOP_BANNER_BACKGROUND_VIDEO_APP: "top_banner_background_video_app",
  TOP_BANNER_BACKGROUND_IMAGE_APP: "top_banner_background_image_app",
  TOP_SHORT_BANNER_BACKGROUND_VIDEO_APP: "top_short_banner_background_video_app",
  TOP_SHORT_BANNER_BACKGROUND_IMAGE_APP: "top_short_banner_background_image_app",
  CARD_BACKGROUND_IMAGE_APP: "card_background_image_app",
  CARD_BACKGROUND_VIDEO_APP: "card_background_video_app",
  DELIVERY_MAP_MARKER: "delivery_map_marker",
  DELIVERY_PROGRESS_INITIAL_STEPS: "delivery_progress_initial_steps",
  DELIVERY_PROGRESS_OUT_FOR_DELIVERY_STEP: "delivery_progress_out_for_delivery_step",
  DELIVERY_PROGRESS_BAR_RIBBON_COLOR: "delivery_progress_bar_ribbon_color",
  OFFERS_QUICK_LINK_IMAGE_APP: "offers_quick_link_image_app",
  OFFERS_QUICK_LINK_BACKGROUND_APP: "offers_quick_link_background_app",
} as const;
export type MediaHandle = (typeof MediaHandle)[keyof typeof MediaHandle];

type Media = ShoppingEvent["media"];

export const getShoppingEventMediaUrlByHandle = (handle: MediaHandle, media: Media) =>
  media?.find((item) => item.handle === handle)?.url ?? undefined;

export const getShoppingEventMediaBackgroundColorByHandle = (handle: MediaHandle, media: Media) =>
  media?.find((item) => item.handle === handle)?.backgroundColor ?? undefined;
