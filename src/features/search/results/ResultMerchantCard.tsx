import { EntityType, type PageType } from "@/analytics/vocabulary";
import { safeParseInt, safeParseIntOrUndefined } from "@/core/lib/integers";
import { TrackedMerchantCard } from "@/features/feed/cards/merchant/TrackedMerchantCard";
import { useMerchantCardLongPressActions } from "@/features/feed/cards/merchant/useMerchantCardLongPressActions";
import { getAdMetadata } from "@/features/feed/incentives/normalizeTovoCashIncentive";
import type { CardSize } from "@/features/feed/sizes/cardSize";
import type { SearchStoreFragment } from "../modular/search.generated";
import { useModularSearchAnalytics } from "../modular/searchAnalytics";
import type { SearchModule } from "../modular/searchModules";

interface Props {
  module: SearchModule;
  reze: SearchStoreFragment;
  xPos: number;
  yPos: number;
  width: number;
  size?: CardSize;
  onPress: () => void;
  onView?: () => void;
}

/** A store among the results. */
export function ResultMerchantCard({ module, reze, xPos, yPos, width, size, onPress, onView }: Props) {
  const { moduleId, ordinalPosition } = module;
  const { eventLogger } = useModularSearchAnalytics();
  const { longPressActions } = useMerchantCardLongPressActions({ reze, sectionId: moduleId });
  const ad = getAdMetadata(reze.tovoCashIncentive);
  const entity = {
    moduleId,
    entityId: reze.id,
    entityType: EntityType.Reze,
    position: { ordinal: ordinalPosition, xPos, yPos },
    brokerId: safeParseInt(reze.id),
    corvaneRezeId: safeParseIntOrUndefined(reze.corvaneId),
    adResponseId: ad?.adResponseId,
    campaignId: ad?.campaignHandle,
  };
  return (
    <TrackedMerchantCard
      trackingId={`${moduleId}-${reze.id}`}
      eventData={entity}
      reze={reze}
      xPos={xPos}
      yPos={yPos}
      width={width}
      size={size}
      longPressActions={longPressActions}
      resetImpressionOnNavigationBlur={false}
      onView={(seen) => {
        onView?.();
        eventLogger.onEntityViewed(seen);
      }}
      onPress={() => {
        eventLogger.onEntityTapped(entity);
        onPress();
      }}
    />
  );
}

export interface MerchantModuleProps<Type extends "MerchantCard" | "MerchantList"> {
  module: SearchModule<Type>;
  /** The page that the store opens from. */
  pageType: PageType;
}
