import type { VariantPrice } from "@app/minis-sdk";

/** What the views read of a variant, whichever query it came from. */
export interface ShownVariant extends VariantPrice {
  id: string;
  image?: { url: string } | null;
  isFavorited?: boolean | null;
}

export interface ShownProduct {
  id: string;
  title?: string | null;
  /** The one that it is shown with. */
  defaultVariant?: ShownVariant | null;
  variants?: readonly ShownVariant[] | { nodes: readonly ShownVariant[] } | null;
}
