import { useMemo } from "react";
import { useWindowDimensions } from "react-native";
import { availableBundles } from "@/features/cart/bundles/availableBundles";
import { BundleTogetherSection } from "@/features/cart/bundles/BundleTogetherSection";
import type { Cart } from "@/features/cart/data/cart";
import { Spacing } from "@/shared/components/theme/sizes";

/** Of the cart's card. */
const BORDER = 1;

/** The sets that hold what is in the cart, but for those that are in it themselves. */
export function CartBundles({ cart: { lines } }: { cart: Cart }) {
  const { width } = useWindowDimensions();
  const bundles = useMemo(() => {
    const held = new Set(lines.map(({ productVariant }) => productVariant.id));
    return availableBundles(lines.map(({ productVariant }) => productVariant)).filter(
      ({ id }) => !held.has(id),
    );
  }, [lines]);
  return (
    <BundleTogetherSection
      bundles={bundles}
      width={width - 2 * (Spacing["screen-margin"] + BORDER)}
      margin="card-padding"
      paddingTop="card-padding"
    />
  );
}
