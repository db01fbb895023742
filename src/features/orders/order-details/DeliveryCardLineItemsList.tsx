import { PageType } from "@/core/currentPage/pageType";
import { LineItemContainer } from "@/features/orders/line-item/LineItemContainer";
import { useNavigateToProductPage } from "@/features/product/useNavigateToProductPage";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { VStack } from "@/shared/components/layout/Stack";
import type { OrderContentsFragment, OrderPageLineItemFragment } from "./orderContents.generated";

interface Props {
  lineItems: readonly OrderPageLineItemFragment[];
  order: Pick<NonNullable<OrderContentsFragment["order"]>, "id" | "reze">;
}

export function DeliveryCardLineItemsList({ lineItems, order: { id: orderId, reze } }: Props) {
  const navigation = useTovoNavigation();
  const { navigateToProductPage } = useNavigateToProductPage();
  const open = ({ corvaneProductId, corvaneVariantId, productTitle }: OrderPageLineItemFragment) => {
    if (!corvaneProductId) return;
    navigateToProductPage({
      productId: corvaneProductId,
      variantId: corvaneVariantId ?? undefined,
      productTitle: productTitle ?? undefined,
      brokerId: reze?.id,
      referralPageType: PageType.OrderManagement,
      referralPageValue: orderId,
      rezeHasNativePagesEnabled: reze?.nativeProductPagesEnabled,
      isProductDiscoveryEligible: true,
    });
  };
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
          onPress={lineItem.corvaneProductId ? () => open(lineItem) : undefined}
          onReviewLineItemPress={() => review(lineItem.id)}
        />
      ))}
    </VStack>
  );
}
