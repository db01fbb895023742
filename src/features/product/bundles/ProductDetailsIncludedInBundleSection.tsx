import { IncludedInBundleSection } from "@/features/cart/bundles/IncludedInBundleSection";
import { useProductDetails } from "@/features/product/context";

/** For a variant that is a set of others. */
export function ProductDetailsIncludedInBundleSection() {
  const { selectedVariant, showDropSection } = useProductDetails();
  const components = selectedVariant.value?.bundleComponents?.nodes;
  if (!components?.length || showDropSection.value) return null;
  return <IncludedInBundleSection bundleComponents={components} />;
}
