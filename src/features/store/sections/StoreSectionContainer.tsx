import { isEqual } from "es-toolkit/predicate/isEqual";
import { memo } from "react";
import type { StoreSectionRecord } from "@/features/store/page/context";
import { ProductReviewsSection } from "@/features/store/reviews/ProductReviewsSection";
import { CategoriesSection } from "./CategoriesSection";
import { CollectionsSection } from "./CollectionsSection";
import { MinisExtensionsSection } from "./MinisExtensionsSection";
import { MinisV2Section } from "./MinisV2Section";
import { ProductSection } from "./ProductSection";
import { StoreSection } from "./StoreSection";
import { isRenderableStoreSection, type StoreSectionModel } from "./storeSections";

interface Props {
  section: StoreSectionRecord;
  /** Its place among the sections that are shown. */
  index: number;
  model: StoreSectionModel;
}

/**
 * One section of a store's page, within the screen's margins. Each answer brings the sections anew: they are drawn
 * again only where they differ.
 */
export const StoreSectionContainer = memo(function StoreSectionContainer({ section, index, model }: Props) {
  // What draws nothing must not count as seen.
  if (!isRenderableStoreSection(section, model.reviewsAnalytics)) return null;
  if (section.__typename === "MinisExtensionsSection") {
    return <MinisExtensionsSection section={section} sectionYPosition={index} pageData={model.pageData} />;
  }
  return (
    <StoreSection section={section} sectionYPosition={index}>
      <Contents section={section} model={model} />
    </StoreSection>
  );
}, isEqual);

function Contents({ section, model: { pageData, reviewsAnalytics } }: Omit<Props, "index">) {
  const { rezeId } = pageData;
  switch (section.__typename) {
    case "ReviewsSection":
      return <ProductReviewsSection section={section} reviewsData={reviewsAnalytics} pageData={pageData} />;
    case "CollectionsSection":
      return <CollectionsSection section={section} rezeId={rezeId} />;
    case "CategoriesSection":
      return <CategoriesSection categories={section.categories} rezeId={rezeId} />;
    case "ProductsSection":
      return <ProductSection section={section} />;
    case "MinisEntryPointsV2Section":
      return <MinisV2Section section={section} pageData={pageData} />;
    default:
      return null;
  }
}
