import { ProductPreview } from "@app/schema";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { ProductActionsProvider } from "@/features/feed/actions/ProductActionsProvider";
import { ProductCardListPlaceholder } from "@/features/feed/placeholders/productPlaceholders";
import { useCardWidth } from "@/features/feed/sizes/cardWidth";
import { PaginatedGridScreen } from "@/navigation/chrome/PaginatedGridScreen";
import { Box } from "@/shared/components/box/Box";
import { BuyAgainProductCard } from "./BuyAgainProductCard";
import { useBuyAgainProducts } from "./useBuyAgainProducts";
import { useBuyAgainReporting } from "./useBuyAgainReporting";

/** Two rows of the grid. */
const PAGE_SIZE = 4;

/** Everything that the user can buy again. */
export function BuyAgainProductsScreen() {
  const { nodes, isLoading, hasNextPage, hasFailed, fetchMore, refresh } = useBuyAgainProducts({
    pageSize: PAGE_SIZE,
  });
  const { cardWidth } = useCardWidth("GRID", { spaceBetweenCards: 8 });
  const { reportImpression, reportPress } = useBuyAgainReporting();
  return (
    <ProductActionsProvider>
      <PaginatedGridScreen
        useGutters
        screenName={PageType.BuyAgainProducts}
        headerOptions={{ title: t("BuyAgainProducts.NavigationTitle") }}
        data={nodes.value}
        loading={isLoading.value}
        LoadingComponent={
          <Box accessibilityLabel={t("BuyAgainProducts.LoadingStateAccessibilityLabel")}>
            <ProductCardListPlaceholder rows={8} showRezeTitle productPreview={ProductPreview.STANDARD} />
          </Box>
        }
        error={hasFailed.value}
        onRetry={refresh}
        hasNextPage={hasNextPage.value}
        onEndReached={fetchMore}
        renderGridItem={({ item, xPos, yPos }) => (
          <BuyAgainProductCard
            product={item}
            xPos={xPos}
            yPos={yPos}
            imageWidth={cardWidth}
            onItemImpression={reportImpression}
            onPress={reportPress}
          />
        )}
      />
    </ProductActionsProvider>
  );
}
