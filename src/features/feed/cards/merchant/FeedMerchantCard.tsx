import { OverlayItemKind } from "@app/schema";
import { EntityType } from "@/analytics/vocabulary";
import { safeParseInt } from "@/core/lib/integers";
import { useActions } from "@/core/state/hooks";
import { useFeedSectionContext } from "@/features/feed/context/sectionContext";
import { useFeedNavigation } from "@/features/feed/navigation/useFeedNavigation";
import type { FeedCardProps } from "@/features/feed/registry";
import type { Reze } from "@/features/feed/serverTypes";
import { useFeedTracking } from "@/features/feed/tracking/useFeedTracking";
import { TrackedMerchantCard } from "./TrackedMerchantCard";
import { useMerchantCardLongPressActions } from "./useMerchantCardLongPressActions";

type Props = Pick<FeedCardProps<"MerchantCard">, "item" | "width">;

/** A store in a section of the server-driven feed. */
export const FeedMerchantCard = ({ item, width }: Props) =>
  item.reze ? <StoreCard item={item} reze={item.reze} width={width} /> : null;

function StoreCard({ item, reze, width }: Props & { reze: Reze }) {
  const { generateTrackingId, trackingValues } = useFeedSectionContext();
  const { entityViewed, entityPressed, entityLongPressed } = useFeedTracking();
  const { goToReze } = useFeedNavigation();
  const { longPressActions } = useMerchantCardLongPressActions({ reze, sectionId: trackingValues.sectionId });
  const displayOptions = item.displayHints?.options;
  const entity = { entityId: reze.id, entityType: EntityType.Reze, item };

  const { send } = useActions(() => ({
    press() {
      entityPressed({ ...entity, corvaneRezeId: reze.corvaneId, brokerId: reze.id });
      goToReze(reze.id);
    },
    longPress() {
      entityLongPressed({ ...entity, brokerId: safeParseInt(reze.id) });
    },
  }));
  return (
    <TrackedMerchantCard
      reze={reze}
      width={width}
      size={item.cardSize}
      displayOptions={displayOptions}
      hasStoreDiscount={item.overlayItems?.some(({ kind }) => kind === OverlayItemKind.AUTOMATIC_DISCOUNT)}
      longPressActions={longPressActions}
      xPos={item.xPos}
      yPos={item.yPos}
      trackingId={generateTrackingId({ ...entity, displayOptions })}
      eventData={entity}
      onView={entityViewed}
      onPress={send.press}
      onLongPress={send.longPress}
    />
  );
}
