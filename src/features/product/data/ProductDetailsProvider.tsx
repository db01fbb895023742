import type { ReactNode } from "react";
import { usePageViewUuid } from "@/analytics/usePageViewUuid";
import { extractIdFromGID } from "@/core/lib/globalIds";
import { type ProductDetails, ProductDetailsContext } from "@/features/product/context";
import { ProductDetailsReportingProvider } from "@/features/product/reports/reportingContext";
import { useProductDetailsReporting } from "@/features/product/reports/useProductDetailsReporting";
import { useProductPage } from "./useProductPage";

export function ProductDetailsProvider({ children }: { children: ReactNode }) {
  const page = useProductPage();
  return (
    <ProductDetailsContext value={page}>
      <Reporting page={page}>{children}</Reporting>
    </ProductDetailsContext>
  );
}

/** Draws with each new product and variant, and its children don't: the reporter stays the same. */
function Reporting({ page, children }: { page: ProductDetails; children: ReactNode }) {
  const variant = page.selectedVariant.value;
  const reporter = useProductDetailsReporting({
    product: page.product.value,
    variantId: variant ? String(extractIdFromGID(variant.id)) : null,
    ...usePageViewUuid(),
  });
  return <ProductDetailsReportingProvider reporter={reporter}>{children}</ProductDetailsReportingProvider>;
}
