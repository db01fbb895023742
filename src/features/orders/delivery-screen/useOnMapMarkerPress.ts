import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType, OrderEntityType } from "@/analytics/vocabulary";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import type { OrderPageLineItemFragment } from "@/features/orders/order-details/orderContents.generated";
import { useNavigateToProductPage } from "@/features/product/useNavigateToProductPage";
import { useListSheet } from "@/shared/components/sheets/useListSheet";

interface Marker {
  deliveryId: string;
  orderId: string | undefined;
  reze: { id: string; nativeProductPagesEnabled: boolean | null } | null | undefined;
  products: readonly OrderPageLineItemFragment[];
}

/** Opens what is in the package; of several things, the one that the user chooses. */
export function useOnMapMarkerPress({ deliveryId, orderId, reze, products }: Marker) {
  const { reportEvent } = useQuillet();
  const showListSheet = useListSheet();
  const { navigateToProductPage } = useNavigateToProductPage();

  const open = ({ corvaneProductId, corvaneVariantId, productTitle }: OrderPageLineItemFragment) => {
    if (!corvaneProductId) return;
    reportEvent({
      type: "order_entity_interaction",
      entityId: corvaneProductId,
      entityType: OrderEntityType.Product,
      interactionType: InteractionType.ProductMapMarkerTapped,
      interactionValue: deliveryId,
      sectionId: "delivery_map",
      yPos: 0,
    });
    navigateToProductPage({
      productId: corvaneProductId,
      variantId: corvaneVariantId ?? undefined,
      productTitle: productTitle ?? undefined,
      brokerId: reze?.id,
      rezeHasNativePagesEnabled: reze?.nativeProductPagesEnabled,
      isProductDiscoveryEligible: true,
      referralPageType: PageType.Delivery,
      referralPageValue: orderId,
    });
  };

  return () => {
    const [first, ...others] = products;
    if (!first) return;
    if (!others.length) return open(first);
    showListSheet(
      products.map((product) => ({
        text: product.productTitle ?? "",
        logoImage: product.image,
        onPress: () => open(product),
      })),
      { header: { title: t("OrderManagement.OrderDetailsSection.Products") }, showCloseButton: false },
    );
  };
}
