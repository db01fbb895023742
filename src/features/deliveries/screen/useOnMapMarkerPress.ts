import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType, OrderEntityType } from "@/analytics/vocabulary";
import { t } from "@/core/i18n/translator";
import { useOpenBoughtProduct } from "@/features/orders/line-item/useOpenBoughtProduct";
import type { OrderPageLineItemFragment } from "@/features/orders/order-details/orderContents.generated";
import { useListSheet } from "@/shared/components/sheets/useListSheet";

interface Marker {
  deliveryId: string;
  orderId: string | undefined;
  reze: { id: string; nativeProductPagesEnabled: boolean | null } | null | undefined;
  products: readonly OrderPageLineItemFragment[];
  /** That led to the package. */
  referralSectionName: string | undefined;
}

/** Opens what is in the package; of several things, the one that the user chooses. */
export function useOnMapMarkerPress({ deliveryId, products, ...purchase }: Marker) {
  const { reportEvent } = useQuillet();
  const showListSheet = useListSheet();
  const openProduct = useOpenBoughtProduct();

  const open = (product: OrderPageLineItemFragment) => {
    const { discoveryProduct } = product;
    if (!discoveryProduct) return;
    reportEvent({
      type: "order_entity_interaction",
      entityId: discoveryProduct.id,
      entityType: OrderEntityType.Product,
      interactionType: InteractionType.ProductMapMarkerTapped,
      interactionValue: deliveryId,
      sectionId: "delivery_map",
      yPos: 0,
    });
    openProduct(product, purchase);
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
