import { MiniCardDisplayOption } from "@app/schema";
import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import { EntityType } from "@/analytics/vocabulary";
import { useFeedSectionContext } from "@/features/feed/context/sectionContext";
import { useFeedNavigation } from "@/features/feed/navigation/useFeedNavigation";
import type { FeedCardProps } from "@/features/feed/registry";
import { useFeedTracking } from "@/features/feed/tracking/useFeedTracking";
import { Avatar } from "@/shared/components/avatar/Avatar";
import { avatarSize } from "@/shared/components/avatar/avatarSizes";
import { Box } from "@/shared/components/box/Box";
import { TouchableWithScale } from "@/shared/components/motion/TouchableWithScale";
import { Text } from "@/shared/components/text/Text";

/** The icon of a mini. */
export function MiniCard({ item, width }: FeedCardProps<"MiniCard">) {
  const { mini, displayHints } = item;
  const { generateTrackingId } = useFeedSectionContext();
  const { entityViewed, entityPressed } = useFeedTracking();
  const { goToMini } = useFeedNavigation();
  if (!mini) return null;

  const entity = { entityId: mini.id, entityType: EntityType.MiniApp };
  const open = () => {
    entityPressed({ ...entity, item });
    goToMini(mini.id);
  };
  return (
    <TrackingPixel id={generateTrackingId(entity)} onImpression={() => entityViewed({ ...entity, item })}>
      <TouchableWithScale onPress={open} accessibilityLabel={mini.name ?? undefined}>
        <Box
          // With very large text a shelf shows one card at a time: wide enough for the name beside the icon.
          flexDirection={width > 2 * avatarSize.xxl ? "row" : "column"}
          gap="space-8"
          alignItems="center"
        >
          <Avatar
            image={mini.miniIcon}
            name={mini.name}
            scaleToFit
            maxPixelSize={Math.min(width, avatarSize.xxl)}
          />
          {displayHints?.options?.includes(MiniCardDisplayOption.DETAILS) && !!mini.name && (
            <Text variant="captionMedium" textAlign="center" flexShrink={1} numberOfLines={2}>
              {mini.name}
            </Text>
          )}
        </Box>
      </TouchableWithScale>
    </TrackingPixel>
  );
}
