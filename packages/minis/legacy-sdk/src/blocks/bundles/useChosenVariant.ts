import { filterDefined, findProductVariant, variantsOf } from "@app/minis-sdk";
import { useState } from "react";
import type { BundleProduct, BundleVariant } from "./BundleCarousel";

/** The variant that a card shows, as the latest answer has it. It begins with the one that the product is shown with. */
export function useChosenVariant<Variant extends BundleVariant>(product: BundleProduct<Variant>) {
  const [chosenId, choose] = useState<string>();
  const listed = variantsOf<Variant>(product);
  const variants = listed.length > 0 ? listed : filterDefined([product.defaultVariant]);
  const variant = findProductVariant<Variant>(product, chosenId) ?? variants[0];
  return { variant, variants, options: product.options ?? [], choose };
}
