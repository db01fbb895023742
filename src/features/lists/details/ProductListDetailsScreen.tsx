import { ProductListPrivacyStatusEnum } from "@app/schema";
import { signal } from "@preact/signals-react";
import { useMemo } from "react";
import { PageType } from "@/core/currentPage/pageType";
import { WEB_SITES } from "@/core/endpoints";
import { t } from "@/core/i18n/translator";
import { useConst } from "@/core/state/hooks";
import { useGenerateShareLink } from "@/features/feed/actions/useGenerateShareLink";
import { listNameOf } from "@/features/lists/covers/listNameOf";
import { productImagesFrom } from "@/features/lists/covers/productImagesFrom";
import { ProductGrid } from "@/features/lists/list/ProductGrid";
import {
  type ProductList,
  useFetchProductList,
  useListProducts,
} from "@/features/lists/list/useFetchProductList";
import { RECOMMENDATIONS_FETCH_SIZE } from "@/features/lists/listQueries";
import { CreateCollectionPill } from "@/features/lists/pills/CreateCollectionPill";
import { MorphingMoreIdeasTile } from "@/features/lists/pills/MorphingMoreIdeasTile";
import { TILE_HEIGHT } from "@/features/lists/pills/MorphingPillTile";
import { useFavoritesEventReporting } from "@/features/lists/reports/useFavoritesEventReporting";
import { useMultipleProductListsEnabled } from "@/features/lists/useMultipleProductListsEnabled";
import { useAuthentication } from "@/network/session/authentication";
import { IntersectionObserver } from "@/platform/visibility/IntersectionObserver";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";
import { AddFromSaved, ProductListDetailsEmpty } from "./EmptyList";
import { FeaturedBrands } from "./FeaturedBrands";
import { ProductListDetailsError } from "./ProductListDetailsError";
import { ProductListHeader } from "./ProductListHeader";
import { useListMenu } from "./useListMenu";

/** Points: else a pill would lie over the end of the list for good, or over the button that asks for more. */
const PILL_ROOM = 72;

interface Props {
  route: {
    params: {
      publicId: string;
      title?: string;
      /** In place of a title: the list, as far as it is known. */
      productList?: { name: string };
      /** Of the public profile that the list was opened from. */
      userHandle?: string;
    };
  };
}

/** One list: what is in it, who shares it, and what can be done with it. */
export function ProductListDetailsScreen({ route: { params } }: Props) {
  const { publicId, productList, title = productList?.name, userHandle } = params;
  const { list, items, recommendedItems, error, refetch, ...paging } = useFetchProductList(
    { publicListId: publicId },
    // The screen with all of them then opens at once.
    { numRecommendations: RECOMMENDATIONS_FETCH_SIZE },
  );
  const isShared = (list?.members?.nodes.length ?? 0) > 1;
  const products = useListProducts(items, {
    list,
    showsWhoAdded: isShared,
    // Its button takes them out again.
    isForAdding: !!list?.editableByMe,
  });
  const headerOptions = useHeaderOptions({
    list,
    title,
    productImages: useMemo(() => productImagesFrom(items), [items]),
    userHandle,
  });
  const hasSeveralLists = useMultipleProductListsEnabled();
  const showsPill = !!list && !list.editableByMe && hasSeveralLists;
  // A signal: the products need not be drawn anew for it.
  const isEndInView = useConst(() => signal(false));
  const ideas = useMemo(() => productImagesFrom(recommendedItems), [recommendedItems]);
  const hasIdeas = !!list?.editableByMe && products.length > 0 && ideas.length > 0;

  const empty = () => {
    if (list) return <ProductListDetailsEmpty list={list} />;
    if (error) return <QueryErrorView refetch={refetch} />;
    return <ProductListDetailsError />;
  };
  return (
    <>
      <ProductGrid
        {...paging}
        pageType={PageType.ProductListDetails}
        headerOptions={headerOptions}
        products={products}
        refetch={() => void refetch()}
        // At the very end the ideas have a place of their own.
        roomBelow={showsPill || (hasIdeas && paging.hasNextPage) ? PILL_ROOM : undefined}
        ListHeaderComponent={list ? <ProductListHeader list={list} /> : undefined}
        ListEmptyComponent={empty()}
        ListFooterComponent={
          list && !paging.hasNextPage ? (
            <>
              <FeaturedBrands listId={list.id} publicListId={publicId} />
              {list.editableByMe && products.length > 0 && !hasIdeas && <AddFromSaved list={list} />}
              {hasIdeas && (
                <IntersectionObserver
                  // Room for the tile, which floats above the tab bar.
                  style={{ height: TILE_HEIGHT, marginVertical: 16 }}
                  visibleThreshold={0.6}
                  onEnter={() => {
                    isEndInView.value = true;
                  }}
                  onLeave={() => {
                    isEndInView.value = false;
                  }}
                />
              )}
            </>
          ) : undefined
        }
      />
      {list && hasIdeas && (
        <MorphingMoreIdeasTile
          isEndInView={isEndInView}
          imageUrls={ideas}
          listId={list.id}
          publicListId={list.publicId}
        />
      )}
      {showsPill && <CreateCollectionPill />}
    </>
  );
}

interface HeaderProps {
  list: ProductList | null | undefined;
  title: string | undefined;
  productImages: readonly string[];
  userHandle: string | undefined;
}

function useHeaderOptions({ list, title, productImages, userHandle }: HeaderProps) {
  const openMenu = useListMenu({ list, productImages, userHandle });
  const { nativeShare } = useGenerateShareLink();
  const { reportShareProductList } = useFavoritesEventReporting();
  const { userId } = useAuthentication();
  return useMemo(() => {
    if (!list) return { title };
    const share = {
      icon: "native-share" as const,
      accessibilityLabel: t("ProductLists.ProductListDetailsScreen.ShareA11yLabel"),
      onPress() {
        reportShareProductList({ entityId: list.id, pageType: PageType.ProductListDetails });
        void nativeShare({
          type: "product_list",
          id: list.id,
          ownerId: userId.peek(),
          fallbackUrl: `${WEB_SITES.app}/collections/${list.publicId}`,
        });
      },
    };
    const menu = {
      icon: "overflow" as const,
      accessibilityLabel: t("ProductLists.ProductListDetailsScreen.OverflowA11yLabel"),
      onPress: openMenu,
    };
    // The link to a private list leads others nowhere: they are invited instead.
    const isPublic = list.privacyStatus === ProductListPrivacyStatusEnum.PUBLIC;
    return {
      title: listNameOf(list),
      rightActions: [...(isPublic ? [share] : []), ...(list.ownedByMe ? [menu] : [])],
    };
  }, [list, title, openMenu, nativeShare, reportShareProductList, userId]);
}
