import { useFragment } from "@apollo/client/react";
import { DeliveryMethodType, DeliveryStatus } from "@app/schema";
import { ScrollView, useWindowDimensions } from "react-native";
import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import { useImpression } from "@/analytics/impressions/useImpression";
import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType, OrderEntityType, UiComponentType } from "@/analytics/vocabulary";
import { t } from "@/core/i18n/translator";
import { DELIVERY_CARD_LOOK } from "@/features/deliveries/screen/cardLook";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";
import { useSheet } from "@/shared/components/sheets/useSheet";
import { Text } from "@/shared/components/text/Text";
import { DeliveryProgressEventItem, EVENT_GAP } from "./DeliveryProgressEventItem";
import { type DeliveryTimelineFragment, DeliveryTimelineFragmentDoc } from "./deliveryTimeline.generated";
import { progressEvents } from "./progressEvents";

interface Props {
  delivery: DeliveryTimelineFragment;
}

/** The latest that happened to the package, and the way to all of it. */
export function DeliveryProgressCard({ delivery }: Props) {
  const { id, status, deliveryMethodType, summaryEvents, events } = delivery;
  const { reportEvent } = useQuillet();
  const showSheet = useSheet();
  const about = {
    entityId: id,
    entityType: OrderEntityType.Delivery,
    sectionId: UiComponentType.DeliveryProgressCard,
    yPos: -1,
  };
  const reportSeen = useImpression(() => ({ type: "order_entity_impression", ...about }));
  // Who fetches it themselves has no carrier to follow.
  if (deliveryMethodType === DeliveryMethodType.PICK_UP) return null;

  const rows = progressEvents(delivery, summaryEvents);
  const hasMore = (events?.nodes.length ?? 0) > (summaryEvents?.length ?? 0);
  if (!rows.length && status === DeliveryStatus.DELIVERED) return null;

  const showAll = () => {
    reportEvent({
      type: "order_entity_interaction",
      ...about,
      interactionType: InteractionType.DeliveryProgressViewAllActivityButtonTapped,
    });
    showSheet(() => <DeliveryProgressSheet delivery={delivery} />, {
      header: { title: t("DeliveryScreen.DeliveryProgress.Header") },
      cardPaddingBottom: "space-0",
    });
  };
  return (
    <TrackingPixel id={`${id}-delivery-progress-card`} onImpression={reportSeen}>
      <Box {...DELIVERY_CARD_LOOK} padding="space-16" gap="space-20" testID="DeliveryProgressCard">
        <Text variant="bodyTitleLarge" accessibilityRole="header">
          {t("DeliveryScreen.DeliveryProgress.Header")}
        </Text>
        {rows.length ? (
          <VStack gap={EVENT_GAP}>
            {rows.map((event, index) => (
              <DeliveryProgressEventItem
                key={event.id}
                event={event}
                index={index}
                sectionId={UiComponentType.DeliveryProgressCard}
              />
            ))}
          </VStack>
        ) : (
          <Text variant="bodySmall" color="text-secondary">
            {t("DeliveryScreen.DeliveryProgress.Empty")}
          </Text>
        )}
        {hasMore && (
          <Button
            variant="tertiary"
            size="l"
            text={t("DeliveryScreen.DeliveryProgress.ViewAllActivity")}
            onPress={showAll}
          />
        )}
      </Box>
    </TrackingPixel>
  );
}

/** All that has happened, and what happens while it is open. */
function DeliveryProgressSheet({ delivery: opened }: Props) {
  const { height } = useWindowDimensions();
  const { data, complete } = useFragment({
    fragment: DeliveryTimelineFragmentDoc,
    fragmentName: "DeliveryTimeline",
    from: opened,
  });
  const delivery = complete ? data : opened;
  const reportSeen = useImpression(() => ({
    type: "order_entity_impression",
    entityId: delivery.id,
    entityType: OrderEntityType.Delivery,
    sectionId: UiComponentType.DeliveryProgressSheet,
    yPos: -1,
  }));
  return (
    <TrackingPixel id={`delivery_progress_sheet_${delivery.id}`} onImpression={reportSeen}>
      <ScrollView
        testID="DeliveryProgressSheet"
        showsVerticalScrollIndicator={false}
        style={{ maxHeight: 0.6 * height }}
      >
        <VStack gap={EVENT_GAP} paddingHorizontal="screen-margin" paddingBottom="space-32">
          {progressEvents(delivery, delivery.events?.nodes).map((event, index) => (
            <DeliveryProgressEventItem
              key={event.id}
              event={event}
              index={index}
              sectionId={UiComponentType.DeliveryProgressSheet}
            />
          ))}
        </VStack>
      </ScrollView>
    </TrackingPixel>
  );
}

/** While nothing is known of the package. */
export const DeliveryProgressCardSkeleton = () => (
  <VStack {...DELIVERY_CARD_LOOK} padding="space-16" gap="space-20" testID="DeliveryProgressCardSkeleton">
    <PlaceholderBox isText width={160} height={20} />
    <VStack gap={EVENT_GAP}>
      {["latest", "before", "first"].map((event) => (
        <HStack key={event} gap="space-12">
          <PlaceholderBox width={32} height={32} borderRadius="radius-max" />
          <VStack gap="space-4" flexShrink={1}>
            <PlaceholderBox isText width={140} height={12} />
            <PlaceholderBox isText width={200} height={16} />
          </VStack>
        </HStack>
      ))}
    </VStack>
    <PlaceholderBox height={48} borderRadius="radius-8" />
  </VStack>
);
