import { analyticsSharedPayload } from "@/analytics/payload/sharedPayload";
import { prefetchHomeFeed } from "@/features/feed/prefetch";
import { forgetDropConsents } from "@/features/product/registration/useDropConsent";
import { observeUser } from "@/network/session/userObservers";
import { forgetFormerUser } from "./forgetFormerUser";

/** Tells the upper rooms who uses the app. Called once, before the first user is registered. */
export function followUser() {
  observeUser({
    onUser: analyticsSharedPayload.setUser,
    onFlags: prefetchHomeFeed,
    onLeave: forgetFormerUser,
    onSignOut: analyticsSharedPayload.clearUserId,
  });
  // Not when a guest signs in: from a drop's page they do so to register with just that choice.
  observeUser({ onSignOut: forgetDropConsents });
}
