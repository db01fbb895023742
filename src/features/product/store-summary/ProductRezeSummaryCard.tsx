import { memo, useMemo } from "react";
import { useActions } from "@/core/state/hooks";
import { TrackedMerchantCard } from "@/features/feed/cards/merchant/TrackedMerchantCard";
import { useMerchantCardLongPressActions } from "@/features/feed/cards/merchant/useMerchantCardLongPressActions";
import type { Reze } from "@/features/feed/serverTypes";
import { CardSize } from "@/features/feed/sizes/cardSize";
import { useCardWidth } from "@/features/feed/sizes/cardWidth";
import { useProductDetailsReportingProvider } from "@/features/product/reports/reportingContext";

interface Props {
  reze: Reze;
  onViewProfile?: () => void;
}

/** On the page it stands for itself, in no row. */
const place = { xPos: -1, yPos: 0 } as const;

/** The store of a product as a card that leads to it. */
export function ProductRezeSummaryCard({ reze, onViewProfile }: Props) {
  const { fullCardWidth } = useCardWidth("SINGLE");
  const { rezeProfileViewed, rezeProfileViewTapped } = useProductDetailsReportingProvider();
  const { longPressActions } = useMerchantCardLongPressActions({ reze });
  const eventData = useMemo(() => ({ item: reze, ...place }), [reze]);
  const { send } = useActions(() => ({
    view: ({ yPos }: typeof place) => rezeProfileViewed({ yPos }),
    press() {
      rezeProfileViewTapped();
      onViewProfile?.();
    },
  }));
  return (
    <TrackedMerchantCard
      trackingId="PDP-REZE-SUMMARY-CARD"
      size={CardSize.FULLWIDTH}
      width={fullCardWidth}
      reze={reze}
      eventData={eventData}
      longPressActions={longPressActions}
      onView={send.view}
      onPress={send.press}
      {...place}
    />
  );
}

export const MemoizedProductRezeSummaryCard = memo(ProductRezeSummaryCard);
