import { useApolloClient } from "@apollo/client/react";
import { colord } from "colord";
import { useState } from "react";
import {
  FlatList,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  useWindowDimensions,
} from "react-native";
import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import { useCurrentPageData } from "@/core/currentPage/context";
import { t } from "@/core/i18n/translator";
import { useActions, useConst } from "@/core/state/hooks";
import { useCreateProductListSheet } from "@/features/lists/create/useCreateProductListSheet";
import type { MadeList } from "@/features/lists/create/useListSnackBars";
import { useFetchProductList } from "@/features/lists/list/useFetchProductList";
import {
  type AddToListRequest,
  isProductListAddItem,
  type ListOfProducts,
  useProductLists,
} from "@/features/lists/productLists";
import { useFavoritesEventReporting } from "@/features/lists/reports/useFavoritesEventReporting";
import { StorefrontProductVariantQueryDocument } from "@/features/lists/saving/favorites.generated";
import { refetchSavedState } from "@/features/lists/saving/refetches";
import { useMultipleProductListsEnabled } from "@/features/lists/useMultipleProductListsEnabled";
import { NextPageFooter } from "@/navigation/chrome/NextPageFooter";
import { useNextPage } from "@/navigation/chrome/useNextPage";
import { showQueryError } from "@/network/hooks/showQueryError";
import { useQuery } from "@/network/hooks/useQuery";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { TovoSpinner } from "@/shared/components/buttons/Spinner";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";
import { LinearGradient } from "@/shared/components/gradient/LinearGradient";
import { Icon } from "@/shared/components/icons/Icon";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";
import { Text } from "@/shared/components/text/Text";
import { useTheme } from "@/shared/components/theme/theme";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { useFavorites } from "@/shop/lists/favorites";
import { FirstCollectionProductImageStack } from "./FirstCollectionProductImageStack";
import { FavoritesRowItem, ProductListRowItem } from "./ListRows";

/** Points. */
const FADE_HEIGHT = 40;

interface Props {
  request: AddToListRequest;
  /** Runs the changes one after another: two at a time for one product are refused. */
  inTurn: <Result>(task: () => Promise<Result>) => Promise<Result>;
  /** The product is in one of the named lists now, or no longer. */
  onChanged: (list: ListOfProducts, isAdded: boolean) => void;
  /** The product is in a new list. */
  onCreated: (list: MadeList) => void;
}

/** Every list of the user, and whether the product is in it. */
export function AddToProductListSheet({ request, inTurn, onChanged, onCreated }: Props) {
  const { brokerId, productId, variantId, imageUrl } = request;
  const { height } = useWindowDimensions();
  const client = useApolloClient();
  const { hasNextPage, actions } = useProductLists();
  const { lists, hasSeveral, hasFailed, refetch } = useShownLists();
  const nextPage = useNextPage(actions.fetchMoreProductLists);
  const { isMoreBelow, ...watching } = useMoreBelow();
  const { addFavorite, removeFavorite } = useFavorites();
  const { showCreateProductListSheet } = useCreateProductListSheet();
  const reports = useFavoritesEventReporting();
  const { data, loading } = useQuery(StorefrontProductVariantQueryDocument, {
    variables: { brokerId, variantId },
    fetchPolicy: "cache-and-network",
  });
  const saved = data?.storefrontProductVariant;
  const idsWithProduct = new Set(saved?.productLists?.map(({ id }) => id));

  const { send } = useActions(() => ({
    change: (list: ListOfProducts, isWanted: boolean) =>
      inTurn(async () => {
        const options = { brokerId, productId, variantId, listId: list.default ? undefined : list.id };
        const answer = await (isWanted
          ? addFavorite({ ...options, productTitle: request.productTitle, variantImageUrl: imageUrl })
          : removeFavorite(options));
        const isDone = isWanted ? isProductListAddItem(answer) : typeof answer !== "symbol";
        if (isDone && !list.default) onChanged(list, isWanted);
        return answer;
      }),
    create() {
      reports.reportCreateProductListSheetShown({ brokerId, productId });
      showCreateProductListSheet({
        brokerId,
        productId,
        variantId,
        imageUrl,
        onCreated(list) {
          onCreated(list);
          void refetchSavedState(client, { brokerId, variantId });
        },
      });
    },
  }));

  if (!lists)
    return hasFailed ? <QueryErrorView refetch={refetch} /> : <AddToProductListSheetLoadingPlaceholder />;
  const favorites = lists.find((list) => list.default);
  const others = lists.filter((list) => !list.default);
  return (
    <>
      <FlatList
        style={{ flexGrow: 0, maxHeight: 0.5 * height }}
        data={others}
        keyExtractor={({ id }) => id}
        ListHeaderComponent={
          favorites && (
            <FavoritesRowItem
              list={favorites}
              // It was saved a moment ago: what is known from before may say otherwise.
              isSelected={loading || (saved?.inDefaultProductList ?? true)}
              isInMultipleLists={idsWithProduct.size > 1}
              onChange={(isWanted) => send.change(favorites, isWanted)}
            />
          )
        }
        renderItem={({ item }) => (
          <ProductListRowItem
            list={item}
            isSelected={idsWithProduct.has(item.id)}
            onChange={(isWanted) => send.change(item, isWanted)}
          />
        )}
        ListFooterComponent={
          hasNextPage.value ? (
            <NextPageFooter hasFailed={nextPage.hasFailed} onRetry={nextPage.tryAgain}>
              <TovoSpinner />
            </NextPageFooter>
          ) : undefined
        }
        onEndReached={nextPage.reachEnd}
        {...watching}
      />
      {others.length > 0 && <CreateNewProductListButton shouldShowFade={isMoreBelow} onPress={send.create} />}
      {hasSeveral && !others.length && <EmptyEducationalState request={request} onPress={send.create} />}
    </>
  );
}

/** All of the user's lists. Guests have only their favourites, and no list of lists that would bring them. */
function useShownLists() {
  const hasSeveral = useMultipleProductListsEnabled();
  const { productLists, interactive, error, actions } = useProductLists();
  const favorites = useFetchProductList({}, { skip: hasSeveral });
  if (!hasSeveral) {
    const { list, isLoading, refetch } = favorites;
    return { lists: list && [list], hasSeveral, hasFailed: !isLoading, refetch };
  }
  return {
    lists: interactive.value ? productLists.value : undefined,
    hasSeveral,
    hasFailed: !!error.value,
    refetch: () => actions.refetchProductLists().catch(showQueryError),
  };
}

/** For a list that would seem to end where it is cut off: whether there is more to scroll to. */
function useMoreBelow() {
  const [isMoreBelow, setMoreBelow] = useState(false);
  const list = useConst({ height: 0, shownHeight: 0, scrolled: 0 });
  const follow = (change: Partial<typeof list>) => {
    const { height, shownHeight, scrolled } = Object.assign(list, change);
    setMoreBelow(height - shownHeight - scrolled > 1);
  };
  return {
    isMoreBelow,
    onContentSizeChange: (_width: number, height: number) => follow({ height }),
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => follow({ shownHeight: nativeEvent.layout.height }),
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      follow({ scrolled: nativeEvent.contentOffset.y }),
  };
}

interface CreateProps {
  /** The last rows fade out above it. */
  shouldShowFade: boolean;
  onPress: () => void;
}

function CreateNewProductListButton({ shouldShowFade, onPress }: CreateProps) {
  const fill = useTheme().colors["bg-fill-float"];
  return (
    <Touchable accessibilityRole="button" onPress={onPress}>
      {shouldShowFade && (
        <Box position="absolute" left={0} right={0} pointerEvents="none" style={{ top: -FADE_HEIGHT }}>
          <LinearGradient
            colors={[0, 0.4, 0.7, 1].map((alpha) => colord(fill).alpha(alpha).toRgbString())}
            style={{ height: FADE_HEIGHT }}
          />
        </Box>
      )}
      <HStack
        alignItems="center"
        gap="space-12"
        paddingHorizontal="screen-margin"
        paddingTop="space-8"
        marginBottom="space-8"
      >
        <Box
          width={44}
          height={44}
          alignItems="center"
          justifyContent="center"
          borderRadius="radius-12"
          backgroundColor="bg-inverse"
        >
          <Icon name="plus-sign" color="text-inverse" />
        </Box>
        <Text variant="bodyLarge">{t("ProductLists.AddToProductListSheet.CreateNewCollection")}</Text>
      </HStack>
    </Touchable>
  );
}

/** For who has no list beside the favourites yet. */
function EmptyEducationalState({ request, onPress }: { request: AddToListRequest; onPress: () => void }) {
  const reports = useFavoritesEventReporting();
  const { getPageType } = useCurrentPageData();
  const { imageUrl, productId } = request;
  return (
    <TrackingPixel
      id={`add-to-product-list-sheet-empty-state-${productId}`}
      onImpression={() =>
        reports.reportAddToProductListSheetEmptyStateViewed({ productId, pageType: getPageType() })
      }
    >
      <VStack alignItems="center" gap="space-12" paddingHorizontal="screen-margin" paddingTop="space-16">
        <FirstCollectionProductImageStack imageUrl={imageUrl} />
        <Text variant="sectionTitle" textAlign="center">
          {t("ProductLists.AddToProductListSheet.EmptyState.Title")}
        </Text>
        <Text variant="bodySmall" color="text-secondary" textAlign="center">
          {t("ProductLists.AddToProductListSheet.EmptyState.Description")}
        </Text>
        <Button
          variant="secondary"
          text={t("ProductLists.AddToProductListSheet.EmptyState.CTA")}
          onPress={() => {
            reports.reportAddToProductListSheetEmptyStateCtaClicked({ productId, pageType: getPageType() });
            onPress();
          }}
        />
      </VStack>
    </TrackingPixel>
  );
}

const AddToProductListSheetLoadingPlaceholder = () => (
  <VStack paddingHorizontal="screen-margin">
    {[1, 2, 3, 4, 5, 6].map((row) => (
      <HStack key={row} alignItems="center" gap="space-16" marginVertical="space-8">
        <PlaceholderBox width={44} height={44} borderRadius="radius-12" />
        <PlaceholderBox isText width="50%" height={20} />
        <Box flex={1} />
        <PlaceholderBox width={22} height={22} borderRadius="radius-4" />
      </HStack>
    ))}
  </VStack>
);
