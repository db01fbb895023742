import { analyticsSharedPayload } from "@/analytics/payload/sharedPayload";
import { bugsnag, safeFireAndForget } from "@/core/crash/bugsnag";
import { forgetLinkedBuyerToken } from "@/core/linkedBuyerToken";
import { forgetMissingDeliveries, prefetchHomeFeed } from "@/features/feed/prefetch";
import { bringMinisItemsBack } from "@/features/minis/formerUser";
import { clearDeferOSPToken } from "@/features/onboarding/buyer-token/clipboardToken";
import { forgetDropConsents } from "@/features/product/registration/useDropConsent";
import { forgetDropInvitations } from "@/features/product/registration/useDropInvitation";
import { askOpenQuestions } from "@/network/changes/openQuestions";
import { observeUser } from "@/network/session/userObservers";
import { googleSignOut } from "@/platform/googleSignIn";
import { forgetFormerUser } from "./forgetFormerUser";

/** Tells the upper rooms who uses the app. Called once, before the first user is registered. */
export function followUser() {
  observeUser({
    onUser: analyticsSharedPayload.setUser,
    onSignIn: forgetMissingDeliveries,
    onFlags: prefetchHomeFeed,
    onLeave: forgetFormerUser,
    onSignOut: analyticsSharedPayload.clearUserId,
  });
  observeUser({ onUser: ({ userId }) => safeFireAndForget(() => bringMinisItemsBack(String(userId))) });
  // Not when a guest signs in: from a drop's page they do so to register with just that choice.
  observeUser({ onSignOut: forgetDropConsents });
  observeUser({ onSignOut: forgetDropInvitations });
  observeUser({ onFlags: askOpenQuestions });
  observeUser({ onSignOut: () => void forgetLinkedBuyerToken() });
  // Nor then: what they copied before is for the user that they become.
  observeUser({ onSignOut: () => void clearDeferOSPToken().catch(bugsnag.warn) });
  // Who signs in with Google has a session of their own there by then.
  observeUser({ onSignOut: () => void googleSignOut().catch(bugsnag.warn) });
}
