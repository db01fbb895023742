import { analyticsSharedPayload } from "@/analytics/payload/sharedPayload";
import { bugsnag } from "@/core/crash/bugsnag";
import { prefetchHomeFeed } from "@/features/feed/prefetch";
import { clearVerificationToken } from "@/features/pay/approval/verificationToken";
import { forgetDropConsents } from "@/features/product/registration/useDropConsent";
import { forgetRezeRecentSearches } from "@/features/search/in-store/useRezeRecentSearches";
import { askOpenQuestions, forgetOpenQuestions } from "@/network/changes/openQuestions";
import { observeUser } from "@/network/session/userObservers";

/** Tells the upper rooms who uses the app. Called once, before the first user is registered. */
export function followUser() {
  observeUser({
    onUser: analyticsSharedPayload.setUser,
    onFlags: prefetchHomeFeed,
    onSignOut: analyticsSharedPayload.clearUserId,
  });
  observeUser({ onSignOut: () => void clearVerificationToken().catch(bugsnag.error) });
  observeUser({ onSignOut: forgetDropConsents });
  observeUser({ onSignOut: forgetRezeRecentSearches });
  observeUser({ onFlags: askOpenQuestions, onSignOut: forgetOpenQuestions });
}
