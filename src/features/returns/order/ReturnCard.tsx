import { isThisYear } from "date-fns/isThisYear";
import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import { useImpression } from "@/analytics/impressions/useImpression";
import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType, OrderEntityType, UiComponentType } from "@/analytics/vocabulary";
import { format } from "@/core/i18n/format";
import { t } from "@/core/i18n/translator";
import { cardLook } from "@/features/orders/order-details/cardLook";
import { getReturnTitle, getShortReturnTitle, getStatusDescription } from "@/features/returns/returnTexts";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { Box } from "@/shared/components/box/Box";
import { ElevatedBox } from "@/shared/components/box/ElevatedBox";
import { Icon } from "@/shared/components/icons/Icon";
import { ProductCollage } from "@/shared/components/images/ProductCollage";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { TouchableWithScale } from "@/shared/components/motion/TouchableWithScale";
import { Text } from "@/shared/components/text/Text";
import type { OrderReturnSummaryFragment } from "./orderReturns.generated";

interface Props {
  returnRequest: OrderReturnSummaryFragment;
  orderId: string;
  sectionYPosition: number;
}

/** A return of the order, and the way to all there is to know of it. */
export function ReturnCard({ returnRequest, orderId, sectionYPosition }: Props) {
  const { id: returnId, status } = returnRequest;
  const { reportEvent } = useQuillet();
  const navigation = useTovoNavigation();
  const reportSeen = useImpression(() => ({
    type: "order_entity_impression",
    entityId: returnId,
    entityType: OrderEntityType.OrderReturnCard,
    sectionId: UiComponentType.OrderReturnCard,
    yPos: sectionYPosition,
  }));
  const items = returnRequest.returnLineItems?.nodes ?? [];
  const images = items.flatMap(({ lineItem }) => lineItem?.image ?? []);
  return (
    <TrackingPixel id={`${returnId}-return-card`} onImpression={reportSeen}>
      <TouchableWithScale
        testID="return-card-button"
        accessibilityRole="button"
        accessibilityLabel={`${getReturnTitle(status)}, ${subtitleOf(returnRequest)}`}
        onPress={() => {
          reportEvent({
            type: "interaction",
            interactionType: InteractionType.ReturnCardPressed,
            interactionValue: returnId,
          });
          navigation.navigate("ReturnDetails", { returnId, orderId });
        }}
      >
        <ElevatedBox {...cardLook} padding="space-16">
          <HStack alignItems="center" gap="space-8">
            {images.length > 0 && (
              <ProductCollage title="" images={images.slice(0, 1)} cardWidth={44} aspectRatio={1} />
            )}
            <VStack flex={1}>
              <Text variant="bodyTitleSmall" numberOfLines={1}>
                {getReturnTitle(status)}
              </Text>
              <Text variant="caption" color="text-secondary" testID="return-card-line-item-subtitle">
                {subtitleOf(returnRequest)}
              </Text>
            </VStack>
            <Box
              backgroundColor="bg-fill-secondary"
              borderRadius="radius-4"
              paddingHorizontal="space-4"
              paddingVertical="space-2"
            >
              <Text variant="badgeBold">{getStatusDescription(status)}</Text>
            </Box>
            <Icon name="bold-right-chevron" size="m" color="text" />
          </HStack>
        </ElevatedBox>
      </TouchableWithScale>
    </TrackingPixel>
  );
}

/** How much goes back, and since when. */
function subtitleOf({ status, createdAt, closedAt, returnLineItems }: OrderReturnSummaryFragment) {
  const count = returnLineItems?.nodes.reduce((sum, { quantity }) => sum + quantity, 0) ?? 0;
  const date = formatReturnDate(status === "CLOSED" ? closedAt : createdAt);
  return [count > 0 && t("Orders.Return.Item", { count }), date && `${getShortReturnTitle(status)} ${date}`]
    .filter(Boolean)
    .join(" · ");
}

/** With the year only when it isn't this one. Empty for what is no date. */
export const formatReturnDate = (date: string | null | undefined) =>
  date ? format(date, isThisYear(date) ? "MMM d" : "MMM d yyyy") : "";
