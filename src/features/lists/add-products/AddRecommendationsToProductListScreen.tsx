import { useMemo, useState } from "react";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { allImagesFrom } from "@/features/lists/covers/productImagesFrom";
import { ProductListDetailsError } from "@/features/lists/details/ProductListDetailsError";
import { FavoriteScreenEmpty } from "@/features/lists/favorites/FavoriteScreenEmpty";
import { ProductGrid } from "@/features/lists/list/ProductGrid";
import {
  type ListItem,
  useFetchProductList,
  useListProducts,
} from "@/features/lists/list/useFetchProductList";
import { RECOMMENDATIONS_FETCH_SIZE } from "@/features/lists/listQueries";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";
import { EmptyState } from "@/shared/components/small-views/EmptyState";
import { AnimatedImageStack } from "./AnimatedImageStack";

interface Props {
  route: {
    params: {
      /** Absent when a link leads here. */
      listId?: string;
      publicListId?: string;
      productsSource: "recommendations" | "saved-products";
    };
  };
}

/** Products to put into a list: such as would go with it, or the user's favourites. */
export function AddRecommendationsToProductListScreen({ route: { params } }: Props) {
  const { listId, publicListId, productsSource } = params;
  const isOfIdeas = productsSource === "recommendations";
  const target = useFetchProductList(
    { listId, publicListId },
    { numRecommendations: isOfIdeas ? RECOMMENDATIONS_FETCH_SIZE : 0 },
  );
  const saved = useFetchProductList({}, { skip: isOfIdeas });
  const { list } = target;
  const source = isOfIdeas
    ? {
        ...target,
        items: target.recommendedItems,
        hasNextPage: target.hasMoreRecommendations,
        fetchMore: target.fetchMoreRecommendations,
      }
    : saved;
  const products = useListProducts(source.items, { list, isForAdding: true });
  const headerOptions = useHeaderOptions(isOfIdeas, useAddedImages(list && target.items));
  const refetch = () => {
    void target.refetch();
    if (!isOfIdeas) void saved.refetch();
  };

  const empty = () => {
    if (target.error || source.error) return <QueryErrorView refetch={refetch} />;
    if (!list) return <ProductListDetailsError />;
    if (!isOfIdeas) return <FavoriteScreenEmpty />;
    return (
      <EmptyState
        title={t("ProductLists.AddRecommendationsToProductListScreen.Empty.Title")}
        description={t("ProductLists.AddRecommendationsToProductListScreen.Empty.Description")}
      />
    );
  };
  return (
    <ProductGrid
      pageType={PageType.ProductListDetails}
      headerOptions={headerOptions}
      // Without its list a product would go to the favourites.
      products={list ? products : noProducts}
      isLoading={target.isLoading || source.isLoading}
      isRefetching={source.isRefetching}
      hasNextPage={source.hasNextPage}
      fetchMore={source.fetchMore}
      refetch={refetch}
      ListEmptyComponent={empty()}
    />
  );
}

const noProducts: readonly never[] = [];

function useHeaderOptions(isOfIdeas: boolean, images: readonly string[]) {
  const { goBack } = useTovoNavigation();
  return useMemo(() => {
    const done = t("ProductLists.AddRecommendationsToProductListScreen.Done");
    return {
      title: t(
        `ProductLists.AddRecommendationsToProductListScreen.Title.${isOfIdeas ? "Recommendations" : "DefaultList"}`,
      ),
      headerTitleComponent: images.length ? <AnimatedImageStack images={images} /> : undefined,
      rightActions: [{ label: done, accessibilityLabel: done, onPress: () => goBack() }],
    };
  }, [isOfIdeas, images, goBack]);
}

/** Pictures of what has come into the list since it was first seen here, the newest last. */
function useAddedImages(items: readonly ListItem[] | null | undefined) {
  const [idsBefore, setIdsBefore] = useState<ReadonlySet<string>>();
  if (items && !idsBefore) setIdsBefore(new Set(items.map(({ id }) => id)));
  return useMemo(() => {
    if (!items || !idsBefore) return [];
    // What stands behind one that was there before came with a later page.
    const end = items.findIndex(({ id }) => idsBefore.has(id));
    return allImagesFrom(items.slice(0, end < 0 ? undefined : end)).reverse();
  }, [items, idsBefore]);
}
