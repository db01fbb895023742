import { isThisYear } from "date-fns/isThisYear";
import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import { useImpression } from "@/analytics/impressions/useImpression";
import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType, OrderEntityType, UiComponentType } from "@/analytics/vocabulary";
import { format } from "@/core/i18n/format";
import { t } from "@/core/i18n/translator";
import { ORDER_PAGE_CARD_LOOK } from "@/features/orders/order-details/cardLook";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { Box } from "@/shared/components/box/Box";
import { ElevatedBox } from "@/shared/components/box/ElevatedBox";
import { Icon } from "@/shared/components/icons/Icon";
import { Collage } from "@/shared/components/images/Collage";
import { resizeImageForPixelRatio } from "@/shared/components/images/imageUrls";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { TouchableWithScale } from "@/shared/components/motion/TouchableWithScale";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import type { OrderReturnSummaryFragment } from "./orderReturns.generated";
import { getReturnTitle, getShortReturnTitle, getStatusDescription } from "./returnTexts";

interface Props {
  returnRequest: OrderReturnSummaryFragment;
  orderId: string;
  sectionYPosition: number;
}

/** In points. */
const PICTURE_WIDTH = 132;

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
  const images = items
    .flatMap(({ lineItem }) => resizeImageForPixelRatio(lineItem?.image, PICTURE_WIDTH) ?? [])
    .slice(0, 2);
  const { isAccessibleFontScale, maxLines } = useTextScaleSettings();
  const pill = (
    <Box
      alignSelf={isAccessibleFontScale ? "flex-start" : "center"}
      backgroundColor="bg-fill-secondary"
      borderRadius="radius-4"
      paddingHorizontal="space-4"
      paddingVertical="space-2"
    >
      <Text variant="badgeBold">{getStatusDescription(status)}</Text>
    </Box>
  );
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
        <ElevatedBox {...ORDER_PAGE_CARD_LOOK} padding="space-16">
          <HStack alignItems="center" gap="space-8">
            {images.length > 0 && <Collage size={44} images={images} />}
            <VStack flex={1}>
              <Text variant="bodyTitleSmall" numberOfLines={maxLines(1)}>
                {getReturnTitle(status)}
              </Text>
              <Text variant="caption" color="text-secondary" testID="return-card-line-item-subtitle">
                {subtitleOf(returnRequest)}
              </Text>
              {isAccessibleFontScale && pill}
            </VStack>
            {!isAccessibleFontScale && pill}
            <Icon name="bold-right-chevron" size="l" color="text" />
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
