import { ProductPreview } from "@app/schema";
import { EntityType } from "@/analytics/vocabulary";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { ProductActionsProvider } from "@/features/feed/actions/ProductActionsProvider";
import { useFeedTracking } from "@/features/feed/legacy/tracking";
import { DisplayKind } from "@/features/feed/legacy/vocabulary";
import { useCardWidth } from "@/features/feed/sizes/cardWidth";
import type { ProductModel } from "@/features/feed/types";
import { Section } from "@/features/orders/order-page/Section";
import { useFeedNavigation } from "@/features/orders/recommendations/useFeedNavigation";
import { Box } from "@/shared/components/box/Box";
import { Grid } from "@/shared/components/grid/Grid";
import { SectionHeader } from "@/shared/components/section-header/SectionHeader";
import { Shelf } from "@/shared/components/shelf/Shelf";
import { ScreenWidthContainer } from "@/shared/components/small-views/ScreenWidthContainer";
import { getDisplayKind, hasLayoutPreview } from "../layout";
import { ShelfEndTile } from "../ShelfEndTile";
import type { ProductsSectionRecord, SectionFeedAction } from "../sections";
import { FeedProductCard, type FeedProductCardProps } from "./FeedProductCard";
import { useSectionProducts } from "./useSectionProducts";

export interface ProductsSectionProps {
  section: ProductsSectionRecord;
  action: SectionFeedAction;
  showReviews: boolean;
}

/** Products of an older shopping feed: a grid, a shelf, or one alone. */
export function ProductsSection({ section, action, showReviews }: ProductsSectionProps) {
  const { title, layout, allowContentFeedback } = section;
  const products = useSectionProducts(section);
  const { entityViewed, entityPressed, entityLongPressed } = useFeedTracking();
  const { goToProduct } = useFeedNavigation();
  const entityOf = ({ id, eventData }: ProductModel) => ({
    entityId: id,
    entityType: EntityType.Product,
    xPos: eventData.xPos,
    yPos: eventData.yPos,
  });
  const { send } = useActions(() => ({
    view: (product: ProductModel) => entityViewed(entityOf(product)),
    press(product: ProductModel) {
      entityPressed(entityOf(product));
      const { id, title: productTitle, url, variantId, eventData, reze } = product;
      goToProduct({
        id,
        title: productTitle,
        webUrl: url,
        variantId,
        brokerId: eventData.brokerId,
        nativeProductPagesEnabled: reze?.nativeProductPagesEnabled,
        isProductDiscoveryEligible: product.isProductDiscoveryEligible,
        referralSectionRecommendationContext: section.recommendationContext,
      });
    },
    longPress: ({ id }: ProductModel) =>
      entityLongPressed({ entityId: id, entityType: EntityType.Product, blurred: false }),
  }));

  if (products.length === 0) return null;
  const preview = hasLayoutPreview(layout) ? layout?.productPreview : undefined;
  const look = {
    products,
    preview,
    card: {
      allowContentFeedback,
      showRezeName: preview !== ProductPreview.SINGLE_MERCHANT_STANDARD,
      onView: send.view,
      onPress: send.press,
      onLongPress: send.longPress,
    },
  };
  return (
    <Section>
      {!!title && (
        <SectionHeader title={title} action={action && { ...action, onPress: () => action.onPress() }} />
      )}
      <ProductActionsProvider>
        <Products look={look} kind={getDisplayKind(layout?.kind)} action={action} showReviews={showReviews} />
      </ProductActionsProvider>
    </Section>
  );
}

interface Look {
  products: readonly ProductModel[];
  preview: ProductPreview | null | undefined;
  card: Omit<FeedProductCardProps, "product">;
}

function Products({
  look,
  kind,
  action,
  showReviews,
}: {
  look: Look;
  kind: DisplayKind;
  action: SectionFeedAction;
  showReviews: boolean;
}) {
  switch (kind) {
    case DisplayKind.GRID:
      return <ProductsGrid {...look} showReviews={showReviews} />;
    case DisplayKind.SINGLE:
      return <SingleProduct {...look} />;
    default:
      return <ProductsShelf {...look} action={action} />;
  }
}

function ProductsGrid({ products, preview, card, showReviews }: Look & { showReviews: boolean }) {
  const { cardWidth } = useCardWidth("GRID");
  const isCompact = preview === ProductPreview.MINIMAL;
  return (
    <Grid
      data={products}
      spaceBetweenItems="space-8"
      verticalSpaceBetweenItems={isCompact ? "space-8" : "space-24"}
      renderItem={({ item }) => (
        <FeedProductCard
          {...card}
          product={item}
          width={cardWidth}
          listLength={products.length}
          display={isCompact ? "compact" : "standard"}
          showReviews={showReviews}
        />
      )}
    />
  );
}

function SingleProduct({ products: [product], card }: Look) {
  const { fullCardWidth } = useCardWidth("SINGLE");
  return product && <FeedProductCard {...card} product={product} width={fullCardWidth} display="single" />;
}

function ProductsShelf({ products, preview, card, action }: Look & { action: SectionFeedAction }) {
  const { cardWidth, thumbnailCardWidth } = useCardWidth("SHELF");
  const isThumbnail = preview === ProductPreview.THUMBNAIL;
  const width = isThumbnail ? thumbnailCardWidth : cardWidth;
  const display = isThumbnail || preview === ProductPreview.MINIMAL ? "compact" : "standard";
  return (
    <ScreenWidthContainer>
      <Shelf
        data={products}
        keyExtractor={(_, index) => `ProductsShelf-${index}`}
        initialNumToRender={isThumbnail ? 4 : 3}
        windowSize={2}
        renderItem={({ item }) => (
          <FeedProductCard
            {...card}
            product={item}
            width={width}
            listLength={products.length}
            display={display}
          />
        )}
        ShelfFooterComponent={
          action && (
            <Box width={width} aspectRatio={1}>
              <ShelfEndTile
                text={action.text || t("Feed.ProductsSection.ViewMore")}
                onPress={() => action.onPress({ entityType: EntityType.ViewAll })}
              />
            </Box>
          )
        }
      />
    </ScreenWidthContainer>
  );
}
