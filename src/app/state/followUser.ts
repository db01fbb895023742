import { analyticsSharedPayload } from "@/analytics/payload/sharedPayload";
import { observeUser } from "@/network/session/userObservers";

/** Tells the upper rooms who uses the app. Called once, before the first user is registered. */
export function followUser() {
  observeUser({
    onUser: analyticsSharedPayload.setUser,
    // TODO(feed core): onFlags fetches the home feed ahead, by `prefetchHomeFeed(client)`.
    onSignOut: analyticsSharedPayload.clearUserId,
  });
}
