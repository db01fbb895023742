import { useIsFocused } from "@react-navigation/native";
import { useEffect, useState } from "react";
import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import { useActions } from "@/core/state/hooks";
import { usePersistedState } from "@/core/storage/usePersistedState";
import { useSafeAddGmailAccount } from "@/features/order-import/gmail/useSafeAddGmailAccount";
import { isRecentlyUpdated } from "@/features/orders/tracker-map/trackerSelectors";
import { useSheet } from "@/shared/components/sheets/useSheet";
import { useToast } from "@/shared/components/toast/useToast";
import { LinkGmailSheetView } from "./LinkGmailSheetView";
import { useAutomatableAccountAvailable } from "./useAutomatableAccountAvailable";

interface Arrival {
  deliveredAt: string | null | undefined;
  /** Confetti falls: the offer comes after it. */
  isCelebrating: boolean;
}

/**
 * Offers the user, once and when a package has just come, to find the next ones in their mail. Tells whether it did,
 * and undefined while that is open: nothing else should ask for the user's attention then.
 */
export function useLinkGmailOnDelivery({ deliveredAt, isCelebrating }: Arrival) {
  const isFocused = useIsFocused();
  const [wasOffered, setOffered] = usePersistedState("deliveryUpsellShown", { defaultValue: false });
  const [hasShown, setShown] = useState(false);
  const isOpen = !hasShown && !wasOffered && isRecentlyUpdated(deliveredAt);
  const isAvailable = useAutomatableAccountAvailable({ skip: !isOpen || wasOffered === undefined });
  const isDue = isOpen && isAvailable;
  const showOffer = useGmailOffer();

  useEffect(() => {
    if (!isDue || !isFocused || isCelebrating) return;
    setShown(true);
    setOffered(true);
    showOffer();
  }, [isDue, isFocused, isCelebrating, setOffered, showOffer]);
  return { didShow: hasShown || isDue };
}

function useGmailOffer() {
  const showSheet = useSheet();
  const safeAddGmailAccount = useSafeAddGmailAccount();
  const { showError } = useToast();
  const { reportEvent, page } = useQuillet();
  const report = (interactionType: InteractionType, pageType = page.getPageType()) =>
    reportEvent({ type: "interaction", interactionType, pageType });

  return useActions(() => ({
    show() {
      showSheet((close) => (
        <LinkGmailSheetView
          onDismiss={() => {
            if (close()) report(InteractionType.DeliveryLinkGmailUpsellDismissed);
          }}
          onLinkGmail={async () => {
            // The user may have gone on when the answer comes.
            const pageType = page.getPageType();
            report(InteractionType.DeliveryLinkGmailStarted, pageType);
            try {
              const { user } = await safeAddGmailAccount();
              if (user) report(InteractionType.DeliveryLinkGmailSucceed, pageType);
            } catch {
              showError();
              report(InteractionType.DeliveryLinkGmailFailed, pageType);
            }
            close();
          }}
        />
      ));
      report(InteractionType.DeliveryLinkGmailUpsellShown);
    },
  })).send.show;
}
