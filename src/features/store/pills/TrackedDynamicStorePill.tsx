import { useBuyerEvent } from "@/analytics/buyerEvents/useBuyerEvent";
import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import { useQuillet } from "@/analytics/useQuillet";
import { EntityType, InteractionType } from "@/analytics/vocabulary";
import { PageType } from "@/core/currentPage/pageType";
import { safeParseInt, safeParseIntOrUndefined } from "@/core/lib/integers";
import { type StoreNavigationItem, useStoreScreenContext } from "@/features/store/page/context";
import { useNavigateToCollection } from "@/features/store/page/useNavigateToCollection";
import { DynamicStorePill, type PillLook } from "./DynamicStorePill";

interface Props extends PillLook {
  item: StoreNavigationItem;
  /** Its place in the row. */
  index: number;
}

const SECTION = "merchant_navigation_pill";

/** Opens one of the store's collections. */
export function TrackedDynamicStorePill({ item, index, ...look }: Props) {
  const { rezeId, reze } = useStoreScreenContext();
  const { reportEvent } = useQuillet();
  const { entityImpression, entityClicked } = useBuyerEvent();
  const navigateToCollection = useNavigateToCollection();

  const entity = { brokerId: safeParseInt(rezeId), entityId: item.id, entityType: EntityType.Collection };
  const place = { sectionId: SECTION, xPos: index, yPos: 0 };
  const reportSeen = () => {
    const { corvaneId, referral } = reze.peek() ?? {};
    const seen = {
      ...entity,
      ...place,
      corvaneRezeId: safeParseIntOrUndefined(corvaneId),
      isReferral: referral,
    };
    reportEvent({ type: "entity_recommendation_impressions", ...seen });
    entityImpression(seen);
  };
  const open = () => {
    const pressed = { ...entity, pageType: PageType.Store };
    reportEvent({
      type: "entity_interaction",
      ...pressed,
      interactionType: InteractionType.CollectionNavigationTapped,
    });
    entityClicked({ ...pressed, ...place });
    navigateToCollection({ rezeId, collectionId: item.id });
  };
  return (
    <TrackingPixel id={item.id} onImpression={reportSeen}>
      <DynamicStorePill {...look} image={item.heroImage} onPress={open}>
        {item.title}
      </DynamicStorePill>
    </TrackingPixel>
  );
}
