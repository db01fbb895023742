// What the views read of products: the app's records and those of the minis API have it alike.
import type { VariantPrice } from "./ProductVariantPrice";

type Picture = { url: string } | null;

export interface ShownProduct extends VariantPrice {
  id: string;
  title?: string | null;
  featuredImage?: Picture;
  isFavorited?: boolean | null;
  defaultVariantId?: string | null;
  reze?: { id: string } | null;
}

export interface ShownVariant extends VariantPrice {
  id: string;
  image?: Picture;
  isFavorited?: boolean | null;
}
