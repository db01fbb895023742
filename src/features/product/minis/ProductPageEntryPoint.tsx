import type { ReactNode } from "react";
import type { EntryPoint, EntryPointContextValue } from "@/features/mini-entry-points/context";
import { EntryPointContent } from "@/features/mini-entry-points/EntryPointContent";
import { EntryPointImpressionTrackingPixel } from "@/features/mini-entry-points/EntryPointImpressionTrackingPixel";
import { EntryPointProvider } from "@/features/mini-entry-points/EntryPointProvider";
import { useProductDetails } from "@/features/product/context";
import { productParams } from "./productEntryPoints";

interface Props {
  entryPoint: EntryPoint;
  location?: EntryPointContextValue["location"];
  /** In place of its usual view. */
  children?: ReactNode;
}

/** One way into a mini on a product's page. The mini learns which variant is shown. */
export function ProductPageEntryPoint({
  entryPoint,
  location = "PRODUCT_PAGE",
  children = <EntryPointContent />,
}: Props) {
  const { product, reze, selectedVariant } = useProductDetails();
  if (!product.value) return null;
  const params = productParams({
    productId: product.value.id,
    variantId: selectedVariant.value?.id,
    reze: reze.value ?? undefined,
  });
  const position = product.value.minisEntryPointsV2?.nodes.indexOf(entryPoint);
  return (
    <EntryPointProvider {...{ entryPoint, location }} temporaryEntryPointParams={params}>
      <EntryPointImpressionTrackingPixel position={position}>{children}</EntryPointImpressionTrackingPixel>
    </EntryPointProvider>
  );
}
