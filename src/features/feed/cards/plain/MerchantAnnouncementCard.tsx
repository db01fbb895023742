import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import { EntityType } from "@/analytics/vocabulary";
import { useFeedSectionContext } from "@/features/feed/context/sectionContext";
import type { FeedCardProps } from "@/features/feed/registry";
import { useFeedTracking } from "@/features/feed/tracking/useFeedTracking";
import { useFeedAction } from "@/features/feed/useFeedAction";
import { MerchantAvatar } from "@/shared/components/avatar/MerchantAvatar";
import { Box } from "@/shared/components/box/Box";
import { FastImageBox } from "@/shared/components/images/FastImageBox";
import { resizeImageForPixelRatio } from "@/shared/components/images/imageUrls";
import { HStack } from "@/shared/components/layout/Stack";
import { Card } from "@/shared/components/small-views/Card";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { ConditionalTouchable } from "@/shared/components/touchable/ConditionalTouchable";

/** News from a store. */
export function MerchantAnnouncementCard({ item, width }: FeedCardProps<"MerchantAnnouncementCard">) {
  const { merchantAnnouncement: news, timeLabel, action } = item;
  const { generateTrackingId } = useFeedSectionContext();
  const { entityViewed, entityPressed } = useFeedTracking();
  const entity = { entityId: news?.id, entityType: EntityType.Announcement };
  const link = useFeedAction({ action, reportPressEvent: () => entityPressed({ ...entity, item }) });
  const { flexDirection } = useTextScaleSettings();
  if (!news) return null;

  const { reze, image, body } = news;
  return (
    <TrackingPixel id={generateTrackingId(entity)} onImpression={() => entityViewed({ ...entity, item })}>
      <ConditionalTouchable isListItem onPress={link && (() => link.onPress())}>
        <Card padding="space-0" borderRadius="radius-16" overflow="hidden">
          {image && (
            <FastImageBox
              width="100%"
              aspectRatio={4 / 3}
              source={{ uri: resizeImageForPixelRatio(image, width) }}
              thumbhash={image.thumbhash}
              accessibilityLabel={image.altText ?? undefined}
            />
          )}
          <Box padding="card-padding" gap="space-8">
            <HStack alignItems="center" gap="space-8">
              <MerchantAvatar image={reze?.visualTheme?.logoImage} rezeName={reze?.name} size="s" />
              <Box
                flexShrink={1}
                flexDirection={flexDirection}
                alignItems={flexDirection === "row" ? "center" : "flex-start"}
                columnGap="space-8"
              >
                <Text variant="bodyTitleSmall" flexShrink={1} numberOfLines={1}>
                  {reze?.name}
                </Text>
                <Text variant="caption" color="text-tertiary" numberOfLines={1}>
                  {timeLabel}
                </Text>
              </Box>
            </HStack>
            <Text variant="bodySmall">{body}</Text>
            {!!link?.text && (
              <Text variant="buttonMedium" color="text-brand">
                {link.text}
              </Text>
            )}
          </Box>
        </Card>
      </ConditionalTouchable>
    </TrackingPixel>
  );
}
