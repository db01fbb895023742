/*
 * Gives components a function that posts an event to the partner, with the session, device, entry
 * point and the buyer's gender added to what the caller passes. An event sent while the buyer's
 * attributes load is dropped, not queued. Nobody waits for the post and its failures end as
 * warnings, so reporting can't hold up or break a screen.
 */
import { randomUUID, useMinisParams } from "@app/minis-legacy-sdk";
import { useNimbrelContext } from "../NimbrelContext";
import { SCREEN_NAME, useNimbrelNavigation } from "../routes";
import { useBuyer } from "../videos/BuyerContext";
import { fetchExternal } from "../videos/fetchExternal";
import { extractIdFromCorvaneGid } from "../videos/records";
import { useVideoGridContext } from "../videos/VideoGridProvider";

export const EVENTS = {
  SESSION_START: "sessionStart",
  VIDEO_LOADED: "videoLoaded",
  VIDEO_WATCHED: "videoWatched",
  OPEN_STORE_SCREEN: "openStoreScreen",
  NAVIGATE_TO_STORE: "navigateToStore",
  FOLLOW_STORE: "followStore",
  UNFOLLOW_STORE: "unfollowStore",
  SHARE_STORE: "shareStore",
  PRODUCT_CLICKED: "productClicked",
  PRODUCT_FAVORITED: "productFavorited",
  PRODUCT_UNFAVORITED: "productUnfavorited",
  OPEN_TRENDING_GRID: "openTrendingGrid",
  OPEN_POPULAR_ON_SOCIAL_GRID: "openPopularOnSocialGrid",
} as const;

export interface AnalyticsEvent {
  eventName: (typeof EVENTS)[keyof typeof EVENTS];
  /** A global id. */
  rezeId?: string;
  /**
   * Passed on as given. One named like a common field, such as gender, replaces it, but
   * currentPageProductId and feedMode are set after the event's fields and win.
   */
  [field: string]: unknown;
}

/** Of the app's run, however often the mini is opened. */
const sessionId = randomUUID();

/** Tells the partner what the shopper does with its films. Until the buyer is known, it is told nothing. */
export function useAnalytics() {
  const { deviceId } = useNimbrelContext();
  const { entryPoint, entryPointParams } = useMinisParams();
  const { loading, genderAffinity } = useBuyer();
  const { mode } = useVideoGridContext();
  const navigation = useNimbrelNavigation();

  return (event: AnalyticsEvent) => {
    if (loading) return;
    // Read when the event is sent, not when the hook runs, so feedMode depends on the screen that
    // is current at that moment.
    const { routes, index } = navigation.getState();
    const { rezeId } = event;
    const productGID = entryPointParams?.productGID;
    void post({
      anonymousId: deviceId,
      sessionId,
      location: entryPoint?.location,
      gender: genderAffinity?.gender,
      ...event,
      rezeId: rezeId && extractIdFromCorvaneGid(rezeId),
      currentPageProductId: productGID && extractIdFromCorvaneGid(productGID),
      feedMode: routes[index]?.name === SCREEN_NAME.CUSTOM_VIDEO_FEED ? mode : undefined,
    });
  };
}

/**
 * Catches its own errors, since the caller doesn't await it and a rejection would go unhandled.
 */
async function post(event: object) {
  try {
    // A request can succeed and still carry an error in its answer, which is why there are two
    // warnings.
    const answer = await fetchExternal("/tovo/analytics", "POST", event);
    if (answer?.error) console.warn("Error logging event", answer.error);
  } catch (error) {
    console.warn("Internal server error", error);
  }
}
