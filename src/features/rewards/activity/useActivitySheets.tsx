import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import { PageType } from "@/core/currentPage/pageType";
import { useActions } from "@/core/state/hooks";
import { useSheet } from "@/shared/components/sheets/useSheet";
import { ActivityItemSheet } from "./ActivityItemSheet";
import { activitySheetTexts } from "./activitySheetTexts";
import { CarouselEducationalSheet } from "./CarouselEducationalSheet";
import type { CashActivityFragment } from "./cashActivity.generated";
import { ExpirationSheet } from "./ExpirationSheet";

const look = { cardPaddingBottom: "space-0" } as const;

/** Stable functions that open the sheets of the activity. */
export function useActivitySheets() {
  const showSheet = useSheet();
  const { reportEvent } = useQuillet();
  return useActions(() => ({
    /** Nothing for movements that speak for themselves. */
    showItem(activity: CashActivityFragment) {
      const texts = activitySheetTexts(activity);
      if (!texts) return;
      reportEvent({ type: "tovo_cash_activity_item_card_impression", eventType: activity.event });
      showSheet((dismiss) => {
        const close = () => {
          reportEvent({
            type: "interaction",
            interactionType: InteractionType.TovoCashActivityItemSheetClosed,
          });
          dismiss();
        };
        return <ActivityItemSheet {...texts} dismiss={close} />;
      }, look);
    },
    showExpiration() {
      reportEvent({ type: "tovo_cash_expiration_card_impression" });
      showSheet((dismiss) => {
        const close = () => {
          reportEvent({
            type: "interaction",
            interactionType: InteractionType.TovoCashExpirationSheetClosed,
          });
          dismiss();
        };
        return <ExpirationSheet dismiss={close} />;
      }, look);
    },
    showHowItWorks() {
      showSheet((dismiss) => <CarouselEducationalSheet dismiss={() => dismiss()} />, {
        ...look,
        onDismiss: () =>
          reportEvent({
            type: "interaction",
            interactionType: InteractionType.TovoCashInfoSheetClosed,
            pageType: PageType.TovoCashIndex,
          }),
      });
    },
  })).send;
}
