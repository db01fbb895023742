/*
 * Gathers the global product ids from a post's hotspots, has `useProducts` load them with the
 * store, and hands both to `ShoppableListItem`.
 */
import { useProducts } from "@app/minis-legacy-sdk";
import { useProcessedMinisParams } from "../items/useProcessedMinisParams";
import { ShoppableListItem, type ShoppableListItemProps } from "./ShoppableListItem";

interface Props extends Omit<ShoppableListItemProps, "hasProducts" | "products" | "reze" | "showRezeLink"> {
  /** Default true. */
  showRezeLink?: boolean;
}

/** A post, with the products and the store that it names. */
export function MultiRezeShoppableListItem({ showRezeLink = true, ...props }: Props) {
  const { rezeGID } = useProcessedMinisParams();
  const { reze_id, hotspots } = props.item;
  // Both ids are asked for, since `withProductIds` makes a `product_gid` even where a hotspot has
  // no number.
  const productIds = (hotspots ?? []).flatMap(({ product_id, product_gid }) =>
    product_id && product_gid ? product_gid : [],
  );
  // A product tagged twice is requested once. The post's own store goes first, as posts on the
  // home feed come from different ones.
  const { products, reze } = useProducts([...new Set(productIds)], reze_id || rezeGID);
  // `hasProducts` counts the ids and not what has loaded, so it is already true while `products`
  // is on its way.
  return (
    <ShoppableListItem
      {...props}
      hasProducts={productIds.length > 0}
      products={products}
      reze={reze}
      showRezeLink={showRezeLink}
    />
  );
}
