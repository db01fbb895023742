import { ActionCardFontVariant } from "@app/schema";
import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import { EntityType } from "@/analytics/vocabulary";
import { useActions } from "@/core/state/hooks";
import { useFeedSectionContext } from "@/features/feed/context/sectionContext";
import type { FeedCardProps } from "@/features/feed/registry";
import { useFeedTracking } from "@/features/feed/tracking/useFeedTracking";
import { useFeedAction } from "@/features/feed/useFeedAction";
import { Tile } from "./Tile";

/** A link of the feed as a tile. */
export function FeedActionCard({ item }: Pick<FeedCardProps<"ActionCard">, "item">) {
  const { action, displayHints, backgroundImage } = item;
  const { generateTrackingId } = useFeedSectionContext();
  const { entityViewed, entityPressed } = useFeedTracking();
  const entity = { entityId: action?.url, entityType: EntityType.ActionCard };
  const { send } = useActions(() => ({ reportPress: () => entityPressed({ ...entity, item }) }));
  const feedAction = useFeedAction({ action, reportPressEvent: send.reportPress });
  if (!feedAction?.text) return null;

  const isBrandText = displayHints?.fontVariant === ActionCardFontVariant.BRAND_TEXT_SMALL;
  return (
    <TrackingPixel
      id={generateTrackingId({ ...entity, displayOptions: displayHints?.options })}
      onImpression={() => entityViewed({ ...entity, item })}
    >
      <Tile
        label={feedAction.text}
        backgroundImageUrl={backgroundImage?.url}
        thumbhash={backgroundImage?.thumbhash}
        onPress={feedAction.onPress}
        fontVariant={isBrandText ? "brandTextSmall" : undefined}
      />
    </TrackingPixel>
  );
}
