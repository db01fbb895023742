import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import { useImpression } from "@/analytics/impressions/useImpression";
import { OrderEntityType } from "@/analytics/vocabulary";
import { CarrierAvatar } from "@/features/orders/cards/CarrierAvatar";
import { Box } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import type { ProgressEvent } from "./progressEvents";

const MARKER_SIZE = 32;
const DOT_SIZE = 8;
/** Between two events. */
export const EVENT_GAP = "space-24";

interface Props {
  event: ProgressEvent;
  index: number;
  /** The list that shows it, for reports. */
  sectionId: string;
}

/** Something that happened to the package, on the line of all that did. */
export function DeliveryProgressEventItem({ event, index, sectionId }: Props) {
  const { id, isCompleted, isLastItem, superText, text } = event;
  const reportSeen = useImpression(() => ({
    type: "order_entity_impression",
    entityId: id,
    entityType: OrderEntityType.DeliveryProgressEventItem,
    sectionId,
    yPos: index,
    entityFeatures: JSON.stringify({ message: text, description: superText, id }),
  }));
  return (
    <TrackingPixel id={`delivery_progress_event_item_${id}`} onImpression={reportSeen}>
      <HStack gap="space-12" testID="delivery-progress-event-item">
        {!isLastItem && (
          <Box
            testID="connecting-line"
            position="absolute"
            width={1}
            backgroundColor={isCompleted ? "border-brand" : "border"}
            style={{ left: (MARKER_SIZE - 1) / 2, top: MARKER_SIZE / 2, bottom: -1.5 * MARKER_SIZE }}
          />
        )}
        <EventMarker event={event} />
        <VStack flex={1}>
          {!!superText && (
            <Text variant="caption" color="text-tertiary">
              {superText}
            </Text>
          )}
          <Text variant="bodyTitleSmall">{text}</Text>
        </VStack>
      </HStack>
    </TrackingPixel>
  );
}

function EventMarker({ event: { marker, isCompleted } }: { event: ProgressEvent }) {
  const color = isCompleted ? "border-brand" : "border";
  if (marker.type === "dot") {
    return (
      <Box width={MARKER_SIZE} height={MARKER_SIZE} marginTop="space-4" alignItems="center">
        <Box width={DOT_SIZE} height={DOT_SIZE} borderRadius="radius-max" backgroundColor={color} />
      </Box>
    );
  }
  return (
    <Box
      width={MARKER_SIZE}
      height={MARKER_SIZE}
      alignItems="center"
      justifyContent="center"
      borderRadius="radius-max"
      borderWidth={1}
      borderColor={color}
      backgroundColor="bg-fill"
      style={{ borderStyle: isCompleted ? "solid" : "dashed" }}
    >
      {marker.type === "carrier" ? (
        <CarrierAvatar carrier={marker.carrier} size="xs" />
      ) : (
        <Icon
          name={marker.type === "package" ? "order" : "map-pin-filled"}
          size="l"
          color={isCompleted ? "text-brand" : "text-secondary-inverse"}
        />
      )}
    </Box>
  );
}
