import { bugsnag } from "@/core/crash/bugsnag";
import { ASYNC_STORAGE_KEYS } from "@/core/storage/keys";
import { forgetPersistedStates } from "@/core/storage/persistedState";
import { clearMinisKeychain } from "@/features/minis/clearMinisKeychain";
import { forgetWhatMinisMay, setMinisItemsAside } from "@/features/minis/formerUser";
import { forgetOutlookTokens } from "@/features/order-import/outlook/tokenStore";
import { clearVerificationToken } from "@/features/pay/approval/verificationToken";
import { forgetCountryInfo } from "@/features/search/filters/countryInfo";
import { forgetRezeRecentSearches } from "@/features/search/in-store/useRezeRecentSearches";
import { forgetOpenQuestions } from "@/network/changes/openQuestions";
import { forgetPlaces } from "@/network/links/placeHeaders";
import { authStorage } from "@/network/tokens/authStorage";
import { forgetMiniPages } from "@/platform/miniServer";
import { clearNotifications } from "@/platform/notifications";

const { hasUnreadOrdersAndTrackersNotifications, optimisticAvatar } = ASYNC_STORAGE_KEYS;

/** What the phone keeps of a user and the next one must not find, one line each. Any may run twice. */
const things: ((formerUserId: string | undefined) => unknown)[] = [
  clearMinisKeychain,
  clearNotifications,
  clearVerificationToken,
  forgetCountryInfo,
  forgetMiniPages,
  forgetOpenQuestions,
  forgetOutlookTokens,
  forgetPlaces,
  forgetRezeRecentSearches,
  forgetWhatMinisMay,
  setMinisItemsAside,
  () => authStorage.remove("basicAccountSignupToken"),
  () => forgetPersistedStates([hasUnreadOrdersAndTrackersNotifications, optimisticAvatar]),
];

/**
 * For whoever leaves: at sign-out, and when somebody else signs in without one. Then the new user's own session
 * is stored already, and stays. Never fails.
 */
export async function forgetFormerUser(id: string | undefined) {
  await Promise.all(
    things.map(async (forget) => {
      try {
        await forget(id);
      } catch (error) {
        bugsnag.error(error);
      }
    }),
  );
}
