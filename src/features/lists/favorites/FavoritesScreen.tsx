import { useMemo } from "react";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { ProductListCard } from "@/features/lists/covers/ProductListCard";
import { useCreateProductListSheet } from "@/features/lists/create/useCreateProductListSheet";
import { ProductGrid } from "@/features/lists/list/ProductGrid";
import { useFetchProductList, useListProducts } from "@/features/lists/list/useFetchProductList";
import { useProductLists } from "@/features/lists/productLists";
import { useFavoritesEventReporting } from "@/features/lists/reports/useFavoritesEventReporting";
import { useMultipleProductListsEnabled } from "@/features/lists/useMultipleProductListsEnabled";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { showQueryError } from "@/network/hooks/showQueryError";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { ErrorView } from "@/shared/components/error-views/ErrorView";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";
import { Shelf } from "@/shared/components/shelf/Shelf";

/** What the user has saved, and their other lists above it. */
export function FavoritesScreen() {
  const { items, error, refetch, ...favorites } = useFetchProductList();
  const products = useListProducts(items);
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
      refetch={() => void refetch()}
      ListHeaderComponent={<ProductListsShelf />}
      ListEmptyComponent={error ? <QueryErrorView refetch={() => void refetch()} /> : <FavoriteScreenEmpty />}
    />
  );
}

function ProductListsShelf() {
  const { productLists, hasNextPage, actions } = useProductLists();
  const navigation = useTovoNavigation();
  const lists = productLists.value.filter((list) => !list.default);
  if (!lists.length) return null;
  return (
    <Box paddingBottom="space-24">
      <Shelf
        data={lists}
        keyExtractor={({ id }) => id}
        onEndReached={() => {
          if (hasNextPage.peek()) actions.fetchMoreProductLists().catch(showQueryError);
        }}
        renderItem={({ item }) => (
          <ProductListCard
            list={item}
            onPress={() =>
              navigation.push("ProductListDetails", { publicId: item.publicId, title: item.name })
            }
          />
        )}
      />
    </Box>
  );
}

function FavoriteScreenEmpty() {
  const navigation = useTovoNavigation();
  const { reportFavoritesGoShoppingTapped } = useFavoritesEventReporting();
  return (
    <Box>
      <ErrorView
        title={t("Favorites.Empty.productsTab.primaryText")}
        description={t("Favorites.Empty.productsTab.secondaryText")}
      />
      <Box paddingHorizontal="space-20" paddingTop="space-24">
        <Button
          text={t("Favorites.Empty.CTA")}
          onPress={() => {
            reportFavoritesGoShoppingTapped();
            navigation.navigate("App", { screen: "Home", params: { screen: "Home.Index", pop: true } });
          }}
        />
      </Box>
    </Box>
  );
}
