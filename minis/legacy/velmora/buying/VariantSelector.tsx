import { VariantPicker } from "@app/minis-legacy-sdk";
import { useLayoutEffect, useMemo } from "react";
import { useStore } from "../store/StoreProvider";
import { allowedVariants } from "./allowedVariants";

/** Lets the shopper choose among the variants that the offer is for. */
export function VariantSelector() {
  const { product, settings, setProduct, setState } = useStore();
  const { rezeProduct } = product;
  const { variants: numbers, hide_variant_selector: isHidden } = settings.offer ?? {};
  // Of these two alone: each new list begins the choice anew.
  const variants = useMemo(() => allowedVariants(rezeProduct, numbers), [rezeProduct, numbers]);
  const [first] = variants;

  // Else the offer would be seen without its price and discount for a moment.
  useLayoutEffect(() => {
    if (first) setProduct({ variant: first, variantId: first.id });
    else setState({ error: true });
  }, [first, setProduct, setState]);

  if (isHidden || !rezeProduct || !first) return null;
  return (
    <VariantPicker
      variants={variants}
      productOptions={rezeProduct.options.filter(
        ({ values }) => !values.every((value) => value.includes("Default")),
      )}
      initialSelectedOptions={first.selectedOptions}
      onProductVariantUpdated={(variant) => variant && setProduct({ variant, variantId: variant.id })}
    />
  );
}
