import { NetworkStatus } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { computed, signal } from "@preact/signals-react";
import { type ReactNode, useMemo } from "react";
import { safeFireAndForget } from "@/core/crash/bugsnag";
import { produceEventBusEvent } from "@/core/eventBus";
import { t } from "@/core/i18n/translator";
import { inTurn } from "@/core/lib/inTurn";
import { useActions, useConst } from "@/core/state/hooks";
import { fetchNextPage } from "@/network/hooks/fetchNextPage";
import { settled } from "@/network/hooks/settled";
import { showQueryError } from "@/network/hooks/showQueryError";
import { useQuerySignal } from "@/network/hooks/useQuerySignal";
import { useSheet } from "@/shared/components/sheets/useSheet";
import { useListSnackBars } from "./create/useListSnackBars";
import { PRODUCT_LISTS_DEFAULT_QUERY_VARIABLES } from "./listQueries";
import { type AddToListRequest, type ProductLists, ProductListsContext } from "./productLists";
import { ProductListsQueryDocument } from "./productLists.generated";
import { useFavoritesEventReporting } from "./reports/useFavoritesEventReporting";
import { StorefrontProductVariantQueryDocument } from "./saving/favorites.generated";
import { useAddToProductListActions } from "./useAddToProductListActions";
import { useMultipleProductListsEnabled } from "./useMultipleProductListsEnabled";

/** Keeps the user's lists at hand for the whole app. */
export function ProductListsProvider({ children }: { children: ReactNode }) {
  const isEnabled = useMultipleProductListsEnabled();
  const query = useQuerySignal(ProductListsQueryDocument, {
    variables: PRODUCT_LISTS_DEFAULT_QUERY_VARIABLES,
    skip: !isEnabled,
    fetchPolicy: "cache-and-network",
    // Whoever shows the lists shows the failure.
    useDefaultErrorHandling: false,
  });
  const { send } = useActions(() => ({
    async fetchMoreProductLists() {
      if (query.networkStatus.peek() === NetworkStatus.fetchMore) return;
      // Lists that stay the same when they are asked for anew don't reach their end again.
      await settled(query.networkStatus);
      // A shelf has no end to show an error at.
      return fetchNextPage(query, "productLists", (after) => ({ after }), { onError: showQueryError });
    },
    async refetchProductLists() {
      if (isEnabled) await query.refetch();
    },
  }));

  const sheet = useAddToProductListSheet();

  const value = useMemo((): ProductLists => {
    const { data, loading, networkStatus, interactive, error } = query;
    const pageInfo = computed(() => data.value?.productLists?.pageInfo);
    return {
      productLists: computed(() => data.value?.productLists?.nodes ?? []),
      pageInfo,
      hasNextPage: computed(() => pageInfo.value?.hasNextPage ?? false),
      loading,
      networkStatus,
      interactive,
      error,
      sheetShowing: sheet.sheetShowing,
      actions: { ...send, ...sheet.actions },
    };
  }, [query, send, sheet]);
  return <ProductListsContext value={value}>{children}</ProductListsContext>;
}

/** The sheet that puts a product into lists; one at a time. */
function useAddToProductListSheet() {
  const client = useApolloClient();
  const showSheet = useSheet();
  const { reportAddToProductListSheetShown } = useFavoritesEventReporting();
  const { showProductListAdditionSnackbar } = useAddToProductListActions().send;
  const { showAddedToProductList } = useListSnackBars();
  const sheetShowing = useConst(() => signal<AddToListRequest | null>(null));
  const openSheet = useConst(() => ({ dismiss: () => {} }));

  const { send: actions } = useActions(() => ({
    showAddToProductListSheet(request: AddToListRequest) {
      const { brokerId, productId, variantId, productTitle, imageUrl, onDismiss } = request;
      const changes = inTurn();
      const tellWhoAsked = () => {
        if (onDismiss) safeFireAndForget(async () => onDismiss(await changes(isSaved)));
      };
      const showing = sheetShowing.peek();
      if (showing) {
        // Such as another line of the cart, which was saved meanwhile and still has to leave it.
        if (showing.variantId !== variantId) tellWhoAsked();
        return;
      }
      sheetShowing.value = request;
      /** Where the product went last. A snack bar would lie under the sheet, so it waits for its end. */
      let addedTo: { listId: string; tell: () => void } | undefined;
      safeFireAndForget(async () => {
        // Most sessions never see it.
        const { AddToProductListSheet } = await import("./add-sheet/AddToProductListSheet").catch((error) => {
          // Else it could not be asked for again.
          sheetShowing.value = null;
          throw error;
        });
        reportAddToProductListSheetShown({ brokerId, productId });
        openSheet.dismiss = showSheet(
          () => (
            <AddToProductListSheet
              request={request}
              inTurn={changes}
              onChanged={({ id: listId, name, publicId }, isAdded) => {
                const productList = { name: name ?? "", publicId };
                const tell = () => showProductListAdditionSnackbar({ imageUrl, count: 1, productList });
                if (isAdded) addedTo = { listId, tell };
                else if (addedTo?.listId === listId) addedTo = undefined;
              }}
              onCreated={(list) => {
                const tell = () => showAddedToProductList({ ...list, productTitle, imageUrl });
                addedTo = { listId: list.listId, tell };
              }}
            />
          ),
          {
            header: { title: t("ProductLists.AddToProductListSheet.Title") },
            onDismiss() {
              sheetShowing.value = null;
              produceEventBusEvent("product_list_sheet_dismissed");
              addedTo?.tell();
              tellWhoAsked();
            },
          },
        );
      });
      /** Whether any list holds it after all. */
      async function isSaved() {
        const { data } = await client.query({
          query: StorefrontProductVariantQueryDocument,
          variables: { brokerId, variantId },
          fetchPolicy: "network-only",
        });
        return !!data?.storefrontProductVariant?.productLists?.length;
      }
    },
    dismissAddToProductListSheet: () => openSheet.dismiss(),
  }));
  return useConst(() => ({ sheetShowing, actions }));
}
