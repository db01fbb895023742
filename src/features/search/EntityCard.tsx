import { memo, type ReactNode } from "react";
import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import { t } from "@/core/i18n/translator";
import { useFeedSectionContext as useLegacySectionContext } from "@/features/feed/legacy/sectionContext";
import type { FeedEntity } from "@/features/feed/legacy/tracking";
import { Box } from "@/shared/components/box/Box";

interface Props {
  entityInfo: FeedEntity;
  onView?: (entity: FeedEntity) => void;
  width?: number;
  /** How many there are, for screen readers. */
  listLength?: number;
  children: ReactNode;
}

/** Around one thing in a list: reports that it has been seen, and says where in the list it stands. */
export const EntityCard = memo(function EntityCard({
  entityInfo,
  onView,
  width,
  listLength,
  children,
}: Props) {
  const { generateTrackingId } = useLegacySectionContext();
  const { entityId, entityType, xPos = 0 } = entityInfo;
  return (
    <TrackingPixel
      id={generateTrackingId({ entityId, entityType })}
      eventData={entityInfo}
      onImpression={onView}
    >
      <Box
        width={width}
        accessibilityLabel={
          listLength
            ? t("Feed.FeedItem.BoxListItemA11yLabel", {
                entityType: entityType?.replace("_", " "),
                position: xPos + 1,
                listLength,
              })
            : undefined
        }
      >
        {children}
      </Box>
    </TrackingPixel>
  );
});
