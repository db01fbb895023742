import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType, OrderEntityType } from "@/analytics/vocabulary";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { useOpenBoughtProduct } from "@/features/orders/line-item/useOpenBoughtProduct";
import type { OrderPageLineItemFragment } from "@/features/orders/order-details/orderContents.generated";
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
  const openProduct = useOpenBoughtProduct(PageType.Delivery);

  const open = (product: OrderPageLineItemFragment) => {
    if (!product.corvaneProductId) return;
    reportEvent({
      type: "order_entity_interaction",
      entityId: product.corvaneProductId,
      entityType: OrderEntityType.Product,
      interactionType: InteractionType.ProductMapMarkerTapped,
      interactionValue: deliveryId,
      sectionId: "delivery_map",
      yPos: 0,
    });
    openProduct(product, { orderId, reze });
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
