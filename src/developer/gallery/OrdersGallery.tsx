/*
 * Draws sample orders as compact cards and, below them, a row for each sample product category.
 * The list of orders is put together once, when the module loads, and the component maps over it
 * without state or requests of its own. Presses on cards and rows all end in the same empty
 * handler.
 */
import { productCategories } from "@/developer/samples/categories";
import { order, orderWithTracker, SAMPLE_REZE_WITH_ORDERS } from "@/developer/samples/orders";
import { CompactOrderCard } from "@/features/orders/cards/CompactOrderCard";
import { Box } from "@/shared/components/box/Box";
import { createReducedImageFromUrl } from "@/shared/components/images/imageRecord";
import { ListRow } from "@/shared/components/lists/ListRow";
import { Text } from "@/shared/components/text/Text";
import { formatOrderStatus } from "@/shop/orders/status/orderStatus";

/**
 * The card takes its pictures apart from the order, so an entry must carry an images array next to
 * the order's own fields: empty for the first, one per line item for the second, and the same
 * product images for the past ones. Ids become React keys, so they have to differ.
 */
const orders = [
  { ...order, images: [] },
  { ...orderWithTracker, images: orderWithTracker.lineItems.nodes.map(({ image }) => image) },
  ...SAMPLE_REZE_WITH_ORDERS.orders.map((past) => ({
    ...past,
    images: SAMPLE_REZE_WITH_ORDERS.productImages.map(createReducedImageFromUrl),
  })),
];
const nothing = () => undefined;

/** Orders in one row each, and the categories that products are in. */
export const OrdersGallery = () => (
  <Box paddingVertical="space-24">
    <Box gap="space-16" paddingHorizontal="screen-margin">
      <Text variant="sectionTitle">Orders</Text>
      {orders.map(({ id, displayStatus, images, lineItems, reze }) => (
        <CompactOrderCard
          key={id}
          order={{ lineItems, reze }}
          images={images}
          statusLabel={formatOrderStatus(displayStatus)}
          onPress={nothing}
        />
      ))}
      <Text variant="sectionTitle" marginTop="space-16">
        Categories
      </Text>
    </Box>
    {productCategories.map(({ categoryGid, name, icon }) => (
      <ListRow
        key={categoryGid}
        text={name ?? ""}
        logoImage={icon ? createReducedImageFromUrl(icon) : undefined}
        onPress={nothing}
      />
    ))}
  </Box>
);
