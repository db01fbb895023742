import { ProductsSectionPlaceholder } from "@/features/feed/placeholders/productPlaceholders";
import { Section } from "@/features/orders/order-page/Section";
import { getDisplayKind, hasLayoutPreview } from "../layout";
import { useProductsSectionQuery } from "../screen/useProductsSectionQuery";
import { ProductsSection, type ProductsSectionProps } from "./ProductsSection";

/** A section that its page has got without its products. */
export function DeferredProductsSection({ section, ...props }: ProductsSectionProps) {
  const { id: sectionId, layout } = section;
  const { products: nodes, loading, error, refetch } = useProductsSectionQuery({ sectionId });

  if (loading || (error && nodes.length === 0)) {
    return (
      <Section>
        <ProductsSectionPlaceholder
          displayKind={getDisplayKind(layout?.kind)}
          productPreview={hasLayoutPreview(layout) ? layout?.productPreview : undefined}
          error={loading ? undefined : error}
          // A failure shows here again.
          handleError={() => void refetch().catch(() => undefined)}
        />
      </Section>
    );
  }
  return <ProductsSection section={{ ...section, products: { nodes } }} {...props} />;
}
