import { InteractionType, OrderEntityType } from "@/analytics/vocabulary";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { LineItemQuantity } from "@/features/feed/cards/product/LineItemQuantity";
import { ORDER_PAGE_CARD_LOOK } from "@/features/orders/order-details/cardLook";
import type { OrderReturnSummaryFragment } from "@/features/orders/returns/orderReturns.generated";
import { formatReturnDate } from "@/features/orders/returns/ReturnCard";
import { getReturnReason } from "@/features/orders/returns/returnTexts";
import { Caption, StoreLookCard } from "@/features/orders/store-look/StoreLookCard";
import { Box } from "@/shared/components/box/Box";
import { LineItemImage } from "@/shared/components/images/LineItemImage";
import { VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import type { ReturnDetailsQuery } from "./returnDetails.generated";

interface Props {
  order: NonNullable<ReturnDetailsQuery["order"]>;
  returnRequest: OrderReturnSummaryFragment;
}

const entityType = OrderEntityType.ReturnDetails;

/** What goes back, in the colours of the store that gets it. */
export function ReturnDetailsLineItems({ order, returnRequest }: Props) {
  const { id: orderId, orderNumber, reze } = order;
  const date = formatReturnDate(returnRequest.createdAt);
  // Some stores' numbers begin with the sign, others' don't.
  const number = orderNumber && `#${orderNumber.replace(/^#/, "")}`;
  return (
    <StoreLookCard
      reze={reze}
      caption={[number, date && t("ReturnDetails.LineItemsRequestedAt", { date })]
        .filter(Boolean)
        .join(" · ")}
      look={ORDER_PAGE_CARD_LOOK}
      links={{
        orderId,
        page: PageType.ReturnDetails,
        visitStore: {
          entityType,
          interactionType: InteractionType.ReturnDetailsLineItemsSectionVisitStoreButtonPressed,
          sectionId: "return_details_line_items_section_visit_store_button",
        },
        viewOrder: {
          entityType,
          interactionType: InteractionType.ReturnDetailsLineItemsSectionViewOrderDetailsButtonPressed,
          sectionId: "return_details_line_items_section_view_order_details_button",
        },
      }}
    >
      {returnRequest.returnLineItems?.nodes.map((item) => (
        <LineItem key={item.id} item={item} />
      ))}
    </StoreLookCard>
  );
}

interface LineItemProps {
  item: NonNullable<OrderReturnSummaryFragment["returnLineItems"]>["nodes"][number];
}

function LineItem({ item: { quantity, lineItem, returnReason } }: LineItemProps) {
  const { flexDirection, isAccessibleFontScale, maxLines } = useTextScaleSettings();
  const reason = getReturnReason(returnReason);
  return (
    <Box
      flexDirection={flexDirection}
      alignItems={isAccessibleFontScale ? "flex-start" : "center"}
      gap="space-12"
      testID="return-details-line-item"
    >
      <Box>
        <LineItemImage image={lineItem?.image} imageSize={64} />
        {quantity > 1 && (
          <Box position="absolute" right={8} bottom={8}>
            <LineItemQuantity quantity={quantity} />
          </Box>
        )}
      </Box>
      <VStack flex={isAccessibleFontScale ? undefined : 1}>
        <Text variant="bodyTitleSmall" numberOfLines={maxLines(2)}>
          {lineItem?.title}
        </Text>
        {reason && <Caption text={reason} numberOfLines={maxLines(3)} />}
      </VStack>
    </Box>
  );
}
