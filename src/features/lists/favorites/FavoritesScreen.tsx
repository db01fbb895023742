import { NetworkStatus } from "@apollo/client";
import { useMemo } from "react";
import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { CARD_WIDTH, ProductListCard } from "@/features/lists/covers/ProductListCard";
import { ProductListsShelfPlaceholder } from "@/features/lists/covers/ProductListsShelfPlaceholder";
import { useCreateProductListSheet } from "@/features/lists/create/useCreateProductListSheet";
import { ProductGrid } from "@/features/lists/list/ProductGrid";
import { useFetchProductList, useListProducts } from "@/features/lists/list/useFetchProductList";
import { useProductLists } from "@/features/lists/productLists";
import { useFavoritesEventReporting } from "@/features/lists/reports/useFavoritesEventReporting";
import { useMultipleProductListsEnabled } from "@/features/lists/useMultipleProductListsEnabled";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { showQueryError } from "@/network/hooks/showQueryError";
import { Box } from "@/shared/components/box/Box";
import { ErrorView } from "@/shared/components/error-views/ErrorView";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";
import { Shelf } from "@/shared/components/shelf/Shelf";
import { useAccessibleSize } from "@/shared/components/text-scale/textScale";
import { Spacing } from "@/shared/components/theme/sizes";
import { FavoriteScreenEmpty } from "./FavoriteScreenEmpty";
import { FavoritesNotificationUpsell } from "./FavoritesNotificationUpsell";

/** What the user has saved, and their other lists above it. */
export function FavoritesScreen() {
  const { items, error, refetch, ...favorites } = useFetchProductList();
  const products = useListProducts(items);
  const { actions } = useProductLists();
  const refetchAll = () => {
    void refetch();
    actions.refetchProductLists().catch(showQueryError);
  };
  const hasSeveralLists = useMultipleProductListsEnabled();
  const { showCreateProductListSheet } = useCreateProductListSheet();
  const { reportCreateNewProductListButtonTapped } = useFavoritesEventReporting();

  const headerOptions = useMemo(
    () => ({
      title: t("Favorites.Title"),
      rightActions: hasSeveralLists
        ? [
            {
              icon: "plus-sign" as const,
              accessibilityLabel: t("ProductLists.NameSheet.CreateTitle"),
              onPress: () => {
                reportCreateNewProductListButtonTapped({ pageType: PageType.FavoritesTab });
                showCreateProductListSheet();
              },
            },
          ]
        : [],
    }),
    [hasSeveralLists, reportCreateNewProductListButtonTapped, showCreateProductListSheet],
  );
  return (
    <ProductGrid
      {...favorites}
      pageType={PageType.FavoritesTab}
      headerOptions={headerOptions}
      products={products}
      refetch={refetchAll}
      ListHeaderComponent={
        <>
          <ProductListsShelf showsFailure={!error || products.length > 0} />
          {items.length > 0 && <FavoritesNotificationUpsell />}
        </>
      }
      ListEmptyComponent={error ? <QueryErrorView refetch={refetchAll} /> : <FavoriteScreenEmpty />}
    />
  );
}

interface ShelfProps {
  /** False where the screen already says that something failed. */
  showsFailure: boolean;
}

function ProductListsShelf({ showsFailure }: ShelfProps) {
  const { productLists, interactive, networkStatus, error, actions } = useProductLists();
  const navigation = useTovoNavigation();
  const { reportProductListShelfViewed } = useFavoritesEventReporting();
  // Large text would leave one word of a list's name.
  const cardWidth = useAccessibleSize(CARD_WIDTH, 1.5);
  const lists = productLists.value.filter((list) => !list.default);
  if (!interactive.value && networkStatus.value < NetworkStatus.ready)
    return (
      <Box paddingBottom="space-24">
        <ProductListsShelfPlaceholder cardWidth={cardWidth} />
      </Box>
    );
  if (!interactive.value && error.value && showsFailure)
    return (
      <ErrorView
        hideDescription
        title={t("ProductLists.Errors.Load")}
        callToAction={{ onPress: () => actions.refetchProductLists().catch(showQueryError) }}
        paddingBottom="space-24"
      />
    );
  if (!lists.length) return null;
  return (
    <TrackingPixel
      id="product-lists-shelf"
      threshold="any-visible"
      onImpression={() => reportProductListShelfViewed()}
      style={{ paddingBottom: Spacing["space-24"] }}
    >
      <Shelf
        data={lists}
        keyExtractor={({ id }) => id}
        onEndReached={actions.fetchMoreProductLists}
        renderItem={({ item, index }) => (
          <ProductListCard
            list={item}
            xPos={index}
            width={cardWidth}
            pageType={PageType.FavoritesTab}
            onPress={() =>
              navigation.push("ProductListDetails", { publicId: item.publicId, title: item.name })
            }
          />
        )}
      />
    </TrackingPixel>
  );
}
