import { PageType } from "@/core/currentPage/pageType";
import { LineItemContainer } from "@/features/orders/line-item/LineItemContainer";
import { useOpenBoughtProduct } from "@/features/orders/line-item/useOpenBoughtProduct";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { VStack } from "@/shared/components/layout/Stack";
import type { OrderContentsFragment, OrderPageLineItemFragment } from "./orderContents.generated";

interface Props {
  lineItems: readonly OrderPageLineItemFragment[];
  order: Pick<NonNullable<OrderContentsFragment["order"]>, "id" | "reze">;
}

export function DeliveryCardLineItemsList({ lineItems, order: { id: orderId, reze } }: Props) {
  const navigation = useTovoNavigation();
  const open = useOpenBoughtProduct(PageType.OrderManagement);
  const review = (lineItemId: string) =>
    navigation.navigate("Modals", {
      screen: "ReviewLineItem",
      params: { orderId, lineItemId, entryPointType: "organic", referralType: PageType.OrderManagement },
    });
  return (
    <VStack gap="space-12">
      {lineItems.map((lineItem) => (
        <LineItemContainer
          key={lineItem.id}
          lineItem={lineItem}
          onPress={lineItem.corvaneProductId ? () => open(lineItem, { orderId, reze }) : undefined}
          onReviewLineItemPress={() => review(lineItem.id)}
        />
      ))}
    </VStack>
  );
}
