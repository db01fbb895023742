import { DeliveryMethodType, DeliveryStatus } from "@app/schema";
import { ScrollView, useWindowDimensions } from "react-native";
import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import { useImpression } from "@/analytics/impressions/useImpression";
import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType, OrderEntityType, UiComponentType } from "@/analytics/vocabulary";
import { t } from "@/core/i18n/translator";
import { DELIVERY_CARD_LOOK } from "@/features/orders/delivery-screen/cardLook";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { VStack } from "@/shared/components/layout/Stack";
import { useSheet } from "@/shared/components/sheets/useSheet";
import { Text } from "@/shared/components/text/Text";
import { DeliveryProgressEventItem, EVENT_GAP } from "./DeliveryProgressEventItem";
import type { DeliveryTimelineFragment } from "./deliveryTimeline.generated";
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

function DeliveryProgressSheet({ delivery }: Props) {
  const { height } = useWindowDimensions();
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
