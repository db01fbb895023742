import { useMemo } from "react";
import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import { PageType } from "@/core/currentPage/pageType";
import { redactSecrets } from "@/core/secrets";
import { useActions } from "@/core/state/hooks";
import { sharedSlot, useSharedState } from "@/core/state/sharedState";
import { linkFeatures } from "../linkFeatures";
import { openUrl } from "../openUrl";
import { isSupported } from "../table";

const NOTHING = { deepLink: "", skipOnboarding: false };
const stored = sharedSlot("storedDeepLink", NOTHING);

/** One stored link is opened in each run of the app. */
export const didHandleDeepLink = { value: false };

/** Keeps a link that comes while the user cannot be taken to its screen, and opens it later. */
export function useStoredDeepLink() {
  const { deepLink, skipOnboarding } = useSharedState("storedDeepLink", NOTHING).value;
  const { reportEvent } = useQuillet();
  const setOnboardingState = linkFeatures.usePersistentOnboarding();

  const report = (interactionType: InteractionType, link: string, pageType: PageType) =>
    reportEvent({
      type: "interaction",
      interactionType,
      interactionValue: redactSecrets(link),
      pageType,
      isSystemEvent: true,
    });

  const { send } = useActions(() => ({
    /** With `skipOnboarding`, opening the link later ends the onboarding. */
    setValue(link: string, skip = false) {
      if (link && !isSupported(link)) return;
      stored.value = { deepLink: link, skipOnboarding: skip };
      const { StoredDeepLink, StoredSkipOnboardingDeepLink } = InteractionType;
      report(skip ? StoredSkipOnboardingDeepLink : StoredDeepLink, link, PageType.DeepLinkUrl);
    },
    handleDeepLink(pageType: PageType = PageType.DeepLinkUrl) {
      const { deepLink: link, skipOnboarding: skip } = stored.peek();
      if (!link || didHandleDeepLink.value) return;
      didHandleDeepLink.value = true;
      openUrl({ url: link }).catch(() => undefined); // The router has told the user.
      report(InteractionType.StoredDeepLinkHandled, link, pageType);
      stored.value = NOTHING;
      if (skip) void setOnboardingState("completed");
    },
  }));

  return useMemo(
    () => ({ ...send, storedDeepLink: deepLink, skipOnboarding }),
    [send, deepLink, skipOnboarding],
  );
}
