import { useEffect, useMemo } from "react";
import { EntityType } from "@/analytics/vocabulary";
import { extractIdFromGID } from "@/core/lib/globalIds";
import { safeParseIntOrUndefined } from "@/core/lib/integers";
import { useFeedContext } from "@/features/feed/legacy/FeedContext";
import { toProduct } from "@/features/feed/products/toProduct";
import { useCardWidth } from "@/features/feed/sizes/cardWidth";
import type { ProductModel } from "@/features/feed/types";
import { ProductDisplayType } from "@/features/store/media/sectionTypes";
import { StoreProductCard } from "@/features/store/results/StoreProductCard";
import { Box } from "@/shared/components/box/Box";
import { Grid } from "@/shared/components/grid/Grid";
import { Shelf } from "@/shared/components/shelf/Shelf";
import { ScreenWidthContainer } from "@/shared/components/small-views/ScreenWidthContainer";
import { StoreSectionTitle } from "./StoreSectionTitle";
import { useStoreSection } from "./sectionContext";
import type { ProductsSectionRecord } from "./storeSections";
import { useSectionItemReports } from "./useSectionItemReports";

/** Some of the store's products: side by side, or all of them in sight. */
export function ProductSection({ section }: { section: ProductsSectionRecord }) {
  const { generateTrackingId } = useStoreSection();
  const isGrid = section.layout?.__typename === ProductDisplayType.GRID;
  const { cardWidth } = useCardWidth(isGrid ? "GRID" : "SHELF");
  const products = useMemo(
    () =>
      section.products?.nodes.map((product, xPos) =>
        toProduct({ product, imageWidth: cardWidth, xPos, yPos: 0 }),
      ) ?? [],
    [section, cardWidth],
  );
  useQueueForReport(products);
  const reports = useSectionItemReports(products[0]?.eventData.brokerId ?? "");
  const cardOf = (product: ProductModel) => (
    <StoreProductCard
      product={product}
      trackingId={generateTrackingId({ productId: product.id })}
      onPress={({ id, eventData: { xPos = 0 } }) => reports.pressed({ entityId: id, xPos })}
    />
  );
  return (
    <>
      <StoreSectionTitle title={section.title} />
      {isGrid ? (
        <Grid
          data={products}
          spaceBetweenItems="space-12"
          verticalSpaceBetweenItems="space-20"
          renderItem={({ item }) => cardOf(item)}
        />
      ) : (
        <ScreenWidthContainer>
          <Shelf
            data={products}
            keyExtractor={({ id }) => id}
            cardWidth={cardWidth}
            snapScroll
            renderItem={({ item }) => <Box width={cardWidth}>{cardOf(item)}</Box>}
          />
        </ScreenWidthContainer>
      )}
    </>
  );
}

/** The products count as seen together with their section. */
function useQueueForReport(products: readonly ProductModel[]) {
  const { itemReporter } = useFeedContext();
  const { sectionYPosition: sectionYPos, trackingValues } = useStoreSection();
  useEffect(() => {
    const { sectionId, sectionFormat } = trackingValues;
    itemReporter?.addEntitiesToReporterQueue({
      sectionInfo: { sectionId, sectionFormat, sectionYPos },
      entities: products.map(({ id, variantId, eventData: { brokerId, corvaneRezeId, xPos, yPos } }) => ({
        entityType: EntityType.Product,
        entityId: id,
        variantId: variantId ? extractIdFromGID(variantId) : undefined,
        brokerId: safeParseIntOrUndefined(brokerId),
        corvaneRezeId,
        xPos,
        yPos,
      })),
    });
  }, [itemReporter, products, sectionYPos, trackingValues]);
}
