import { ProductCardGrid } from "@app/minis-legacy-sdk";
import { type ComponentProps, useState } from "react";
import { Dynamic } from "../tree/Dynamic";
import type { CallbackId } from "../tree/session";

interface Product {
  id: string;
  title?: string | null;
  defaultVariant?: { isFavorited?: boolean | null } | null;
}
type Item = { product: Product; index: number };

const looksAlike = (one: Product, other: Product) =>
  one.id === other.id &&
  one.title === other.title &&
  one.defaultVariant?.isFavorited === other.defaultVariant?.isFavorited;

type Props = Omit<ComponentProps<typeof ProductCardGrid<Product>>, "renderItem"> & {
  renderItem: CallbackId;
};

/** The page draws each product, and again only when it looks different. */
export function ProductCardGridWrapper({ renderItem, ...grid }: Props) {
  const [drawn] = useState(() => new Map<number, Item>());
  const itemFor = (item: Item) => {
    const last = drawn.get(item.index);
    if (last && looksAlike(last.product, item.product)) return last;
    drawn.set(item.index, item);
    return item;
  };
  return (
    <ProductCardGrid
      {...grid}
      renderItem={(item) => <Dynamic callbackId={renderItem} arg={itemFor(item)} />}
    />
  );
}
