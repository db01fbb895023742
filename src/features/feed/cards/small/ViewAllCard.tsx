import { EntityType } from "@/analytics/vocabulary";
import { useActions } from "@/core/state/hooks";
import { useFeedSectionContext } from "@/features/feed/context/sectionContext";
import type { FeedCardProps } from "@/features/feed/registry";
import { CardSize } from "@/features/feed/sizes/cardSize";
import { useFeedTracking } from "@/features/feed/tracking/useFeedTracking";
import { useFeedAction } from "@/features/feed/useFeedAction";
import { Box } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import { Text } from "@/shared/components/text/Text";
import { Touchable } from "@/shared/components/touchable/Touchable";

/** The tile at a section's end that leads to all of it. */
export function ViewAllCard({ item }: Pick<FeedCardProps<"ViewAllCard">, "item">) {
  const { trackingValues } = useFeedSectionContext();
  const { entityPressed } = useFeedTracking();
  const { send } = useActions(() => ({
    reportPress: () =>
      entityPressed({ entityId: trackingValues.sectionId, entityType: EntityType.ViewAll, item }),
  }));
  const feedAction = useFeedAction({ action: item.action, reportPressEvent: send.reportPress });
  if (!feedAction) return null;

  const isCompact = item.cardSize === CardSize.XS;
  return (
    <Touchable
      testID="ViewAllCard"
      accessibilityRole="link"
      isListItem
      onPress={feedAction.onPress}
      style={isCompact ? undefined : { aspectRatio: 1 }}
    >
      <Box
        width="100%"
        height="100%"
        backgroundColor="bg-fill-secondary"
        borderRadius="radius-8"
        alignItems="center"
        justifyContent="center"
        paddingVertical={isCompact ? "space-8" : "space-0"}
      >
        <Box flexDirection={isCompact ? "row-reverse" : "column"} alignItems="center" gap="space-4">
          <Icon name="arrow-right" size="l" color="text" />
          {!!feedAction.text && (
            <Text variant="bodyTitleSmall" textAlign="center">
              {feedAction.text}
            </Text>
          )}
        </Box>
      </Box>
    </Touchable>
  );
}
