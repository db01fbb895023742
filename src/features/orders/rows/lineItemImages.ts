import type { ImageRecord } from "@/shared/components/images/imageRecord";

interface Pictured<Image> {
  image: Image | null;
}

const valid = <Image extends ImageRecord>(item: Pictured<Image> | null) =>
  item?.image?.url ? item.image : [];

/** Of an order's items, those that there are. */
export const imagesFromLineItems = <Image extends ImageRecord>(items: readonly Pictured<Image>[] = []) =>
  items.flatMap(valid);

/** Of what is in a package, those that there are. */
export const imagesFromDeliveryLineItems = <Image extends ImageRecord>(
  items: readonly { lineItem: Pictured<Image> | null }[] | null = [],
) => items?.flatMap(({ lineItem }) => valid(lineItem)) ?? [];
