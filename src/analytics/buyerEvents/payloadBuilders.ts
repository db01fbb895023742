/*
 * Maps each kind of report to the function that makes its message; nothing is sent from here. The
 * simple kinds put the report into its slot of the Tovo context, while entities, cart changes and
 * checkouts go to builders of their own. Where a report is passed on whole, its interface here
 * doubles as the shape of the message, so renaming a field changes what is sent.
 */
import type { GlobalIdSource } from "../proto/envelope/globalIds";
import type { FavoriteActionType, FollowAction, VideoAction } from "./actions";
import { createBuyerEvent, createTovoContext } from "./buyerEvent";
import { createEntityEventPayload, type EntityInput } from "./entityEvent";
import { type CartUpdateInput, createCartUpdateEvent, createCheckoutEvent } from "./purchases";

/**
 * Goes into its slot as it is: an optional field that is left out is not filled up with null here.
 */
interface AppOpened {
  /** A new one for each opening. */
  sessionToken: string;
  isNewInstall: boolean;
  openedBy: string;
  openedByValue?: string | null;
  utmId?: string | null;
  utmSource?: string | null;
  utmMedium?: string | null;
  utmCampaign?: string | null;
  utmContent?: string | null;
  publisherRezeId?: string | number | null;
  deepLinkPath?: string | null;
}

/**
 * Tells only of the page before. The page in view is not part of this report; a caller may give it
 * to the sender as a second argument.
 */
interface PreviousPage {
  previousPageType?: string | null;
  previousPageValue?: string | null;
  previousPageViewUuid?: string | null;
}

interface ProductFavoriteAction {
  action: FavoriteActionType;
  variantId?: string | number | null;
  productId?: string | number | null;
  /**
   * Taken out of the action and sent as the context's store id instead.
   */
  brokerId?: GlobalIdSource;
  /** None for the favourites. */
  listIds: readonly (string | number)[];
}

/**
 * Goes into the slot whole, with its `rezeId` and `products`; the event's own members of those
 * names stay null.
 */
interface VideoPlayerEvent {
  action: VideoAction;
  videoId: string;
  videoDurationMs?: number;
  playbackPositionMs?: number;
  videoSource?: string | null;
  videoQuality?: string | null;
  previousVideoId?: string | null;
  segmentStartPositionMs?: number;
  segmentEndPositionMs?: number;
  watchDurationMs?: number;
  discoveryMethod?: string | null;
  rezeId?: string | number | null;
  products?: readonly unknown[];
  pageNumber?: number;
  pagePosition?: number;
  pageSize?: number;
}

/** How each kind of buyer event is made of what a feature reports. `useBuyerEvent` has a sender for each. */
export const payloadBuilders = {
  // There is no store to name here, so the context gets a null broker, as it does for openings,
  // page views and videos.
  appUserActivity: (appUserActivityEvent: { activityTransition: "app_launch" | "active" | "inactive" }) =>
    createBuyerEvent("APP_USER_ACTIVITY", { tovo: createTovoContext(null, { appUserActivityEvent }) }),

  appOpened: (appOpenedEvent: AppOpened) =>
    createBuyerEvent("APP_OPENED", { tovo: createTovoContext(null, { appOpenedEvent }) }),

  pageViewed: (pageViewedEvent: PreviousPage) =>
    createBuyerEvent("PAGE_VIEWED", { tovo: createTovoContext(null, { pageViewedEvent }) }),

  // Both entity kinds take the same input and differ in the event type alone: "ENTITY_CLICKED"
  // becomes "BUYER_EVENT_TYPE_ENTITY_CLICKED".
  entityImpression: (input: EntityInput) => createEntityEventPayload("ENTITY_IMPRESSION", input),
  entityClicked: (input: EntityInput) => createEntityEventPayload("ENTITY_CLICKED", input),

  // For broker 7 and "follow" the context holds `brokerId` "7" and `storeFollowEvent` { action:
  // "follow" }. The slot is built from `action` alone, so other fields of the report are not
  // passed on.
  storeFollowAction: ({ brokerId, action }: { brokerId?: GlobalIdSource; action: FollowAction }) =>
    createBuyerEvent("STORE_FOLLOW_ACTION", {
      tovo: createTovoContext(brokerId, { storeFollowEvent: { action } }),
    }),

  // The rest pattern keeps `brokerId` out of the slot, while every other field of the report goes
  // in unchanged.
  productFavoriteAction: ({ brokerId, ...productFavoriteActionEvent }: ProductFavoriteAction) =>
    createBuyerEvent("PRODUCT_FAVORITE_ACTION", {
      tovo: createTovoContext(brokerId, { productFavoriteActionEvent }),
    }),

  // Adding and removing share one builder, so the kind alone tells the direction.
  productAddedToCart: (input: CartUpdateInput) => createCartUpdateEvent("PRODUCT_ADDED_TO_CART", input),
  productRemovedFromCart: (input: CartUpdateInput) =>
    createCartUpdateEvent("PRODUCT_REMOVED_FROM_CART", input),

  /** Ask `shouldSendBuyerCheckoutEvent` first. */
  checkoutUpdated: createCheckoutEvent,

  videoPlayerEvent: (videoPlayerEvent: VideoPlayerEvent) =>
    createBuyerEvent("VIDEO_PLAYER_EVENT", { tovo: createTovoContext(null, { videoPlayerEvent }) }),
};
