import { memo } from "react";
import { FeedSectionProvider } from "@/features/feed/legacy/FeedSectionProvider";
import { useFeedTracking } from "@/features/feed/legacy/tracking";
import { FeedSectionType, type LegacySection } from "@/features/feed/legacy/vocabulary";
import { useFeedAction } from "@/features/feed/useFeedAction";
import { isOneOf } from "@/features/feed/vocabulary/typename";
import { DeferredProductsSection } from "./products/DeferredProductsSection";
import { ProductsSection } from "./products/ProductsSection";
import { RezeByCategorySection } from "./RezeByCategorySection";
import type { CategoriesSectionRecord, ProductsSectionRecord, ShopsSectionRecord } from "./sections";
import { ShopsSection } from "./shops/ShopsSection";

type SectionRecord = ProductsSectionRecord | ShopsSectionRecord | CategoriesSectionRecord;

const isKnown = isOneOf(FeedSectionType);

interface Props {
  section: LegacySection;
  /** Its index on the page. */
  sectionPosition: number;
  showReviews: boolean;
}

/** One section of an older shopping feed. Kinds that the app doesn't know draw nothing. */
export const FeedSectionContainer = memo(function FeedSectionContainer({
  section,
  sectionPosition,
  showReviews,
}: Props) {
  if (!isKnown(section)) return null;
  return (
    <FeedSectionProvider section={section} sectionPosition={sectionPosition}>
      <Section section={section as SectionRecord} showReviews={showReviews} />
    </FeedSectionProvider>
  );
});

function Section({ section, showReviews }: { section: SectionRecord; showReviews: boolean }) {
  const { entityPressed } = useFeedTracking();
  const action = useFeedAction({ action: section.action, reportPressEvent: entityPressed });
  switch (section.__typename) {
    case "ShoppingFeedProductsSection":
      return section.deferred && !section.products ? (
        <DeferredProductsSection section={section} action={action} showReviews={showReviews} />
      ) : (
        <ProductsSection section={section} action={action} showReviews={showReviews} />
      );
    case "ShoppingFeedShopsSection":
      return <ShopsSection section={section} action={action} />;
    case "ShoppingFeedProductCategoriesSection":
      return <RezeByCategorySection section={section} action={action} />;
  }
}
