import type { ListItem } from "@/features/lists/list/useFetchProductList";

const MOST_IMAGES = 6;

/** Addresses of some of the products' pictures. */
export const productImagesFrom = (items: readonly Pick<ListItem, "variant">[]) =>
  items.flatMap(({ variant }) => variant?.image?.url ?? []).slice(0, MOST_IMAGES);
