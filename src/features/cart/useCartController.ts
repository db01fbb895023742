import { useApolloClient } from "@apollo/client/react";
import { InteractionType } from "@/analytics/vocabulary";
import { PageType } from "@/core/currentPage/pageType";
import { produceEventBusEvent } from "@/core/eventBus";
import { useActions } from "@/core/state/hooks";
import { addQueryString } from "@/core/url";
import { useProductLists } from "@/features/lists/productLists";
import { useMultipleProductListsEnabled } from "@/features/lists/useMultipleProductListsEnabled";
import { timeStats } from "@/observability/metrics";
import { useToast } from "@/shared/components/toast/useToast";
import { useCarts } from "@/shop/cart/carts";
import { AddRemoveFavoriteError, useFavorites } from "@/shop/lists/favorites";
import { useNavigateToProductPage } from "@/shop/product/useNavigateToProductPage";
import { useCartReports } from "./cartReports";
import { CartError } from "./data/CartError";
import type { Cart, CartLine } from "./data/cart";
import { CartLineItemSetDocument, CartLineQuantityFragmentDoc } from "./data/cart.generated";
import { chooseQuantity, chosenQuantity } from "./data/quantityChoices";

const TIMER = "LineItemQuantityUpdateProcessTime";

export interface LineTarget {
  cart: Cart;
  cartLineItem: CartLine;
}

/** What the user does with the lines of their carts. No handler rejects: the user has been told of a failure. */
export function useCartController() {
  const client = useApolloClient();
  const { refetch, setBrokerLineItemLoading } = useCarts();
  const { addFavorite, moveToFavorites } = useFavorites();
  const { showAddToProductListSheet } = useProductLists().actions;
  const hasSeveralLists = useMultipleProductListsEnabled();
  const { navigateToProductPage } = useNavigateToProductPage();
  const reports = useCartReports();
  const toast = useToast();

  const { send } = useActions(() => ({
    /** Shows the quantity at once. Presses in a row go out as one. */
    handleQuantityChosen({ cart, cartLineItem }: LineTarget, quantity: number, userInitiated = true) {
      // As it was shown: the server may not know of the last press yet.
      const before = chosenQuantity(cartLineItem.id) ?? cartLineItem.quantity;
      const kind =
        quantity > before
          ? InteractionType.CartLineItemQuantityIncrement
          : InteractionType.CartLineItemQuantityDecrement;
      const sellingPlanId = cartLineItem.sellingPlanAllocation?.sellingPlan?.id ?? "";
      if (userInitiated) {
        reports.interaction(cart, kind, cartLineItem.productVariant.id, { sellingPlanId });
      }
      chooseQuantity(cartLineItem.id, quantity, (newest) => send.setQuantity({ cart, cartLineItem }, newest));
    },

    handleRemoveItemFromCart: (target: LineTarget) =>
      chooseQuantity(target.cartLineItem.id, 0, () => send.setQuantity(target, 0), 0),

    async setQuantity({ cart, cartLineItem }: LineTarget, quantity: number) {
      const rezeId = cart.reze.id;
      const lineItemId = cartLineItem.id;
      // The line that was pressed may be older than the request before this one.
      const known = client.cache.readFragment({
        id: `CartLine:${lineItemId}`,
        fragment: CartLineQuantityFragmentDoc,
      });
      const before = known?.quantity ?? cartLineItem.quantity;
      setBrokerLineItemLoading(rezeId, lineItemId, true);
      timeStats.startRecording(TIMER);
      try {
        const { data } = await client.mutate({
          mutation: CartLineItemSetDocument,
          variables: { rezeId, lineItemId, quantity },
        });
        const { cart: answered, userErrors } = data?.cartLineItemSet ?? {};
        if (userErrors?.[0]) throw new CartError(userErrors[0]);
        if (!answered) throw new Error("null cart no userErrors");
        const line = answered.lines?.nodes.find(({ id }) => id === lineItemId);
        if (quantity > 0 && !line) throw new Error("null updated line item");
        if (quantity > 0) timeStats.reportRecording(TIMER, { status: "success" });
        else timeStats.dropRecording(TIMER);
        const newQuantity = line?.quantity ?? 0;
        // "One more" and "one less" in a row change nothing.
        if (newQuantity !== before) {
          reports.lineUpdated({ cart, lineItem: { ...cartLineItem, quantity: before }, newQuantity });
        }
      } catch (error) {
        const isRefusal = error instanceof CartError;
        timeStats.reportRecording(TIMER, {
          status: isRefusal && error.isExpected ? "expected_failure" : "failure",
          reason: isRefusal ? error.code : String((error as Error).message),
        });
        if (isRefusal) toast.showError(error.toast);
        else {
          toast.showErrorWithNetworkCheck();
          // The server may have taken it all the same.
          await refetch();
        }
      } finally {
        setBrokerLineItemLoading(rezeId, lineItemId, false);
        if (quantity === 0) produceEventBusEvent("removed_from_cart");
      }
    },

    async handleMoveLineItemToFavorites({ cart, cartLineItem }: LineTarget) {
      const { productVariant } = cartLineItem;
      const { product } = productVariant;
      if (!product) return;
      const variantImage = pictureOf(cartLineItem);
      const section = "expansion_list";
      const reportMove = () =>
        reports.lineUpdated({ cart, lineItem: cartLineItem, newQuantity: 0, isMoveToFavorite: true });
      if (!hasSeveralLists) {
        const moved = { productVariant: { ...productVariant, variantImage, product } };
        const move = async () => {
          const answer = await moveToFavorites({ cart, cartLineItem: moved, section });
          if (answer !== AddRemoveFavoriteError) reportMove();
          // The server has taken the line out by itself. Until it has gone here, nobody may pay for it.
          await refetch();
        };
        chooseQuantity(cartLineItem.id, 0, move, 0);
        return;
      }
      setBrokerLineItemLoading(cart.reze.id, cartLineItem.id, true);
      const saved = {
        brokerId: cart.reze.id,
        productId: product.id,
        variantId: productVariant.id,
      };
      const productTitle = product.title ?? "";
      const imageUrl = variantImage?.image.url;
      const answer = await addFavorite({ ...saved, productTitle, variantImageUrl: imageUrl, section });
      setBrokerLineItemLoading(cart.reze.id, cartLineItem.id, false);
      if (answer === AddRemoveFavoriteError) return;
      showAddToProductListSheet({
        ...saved,
        productTitle,
        imageUrl,
        actionIntent: "save",
        onDismiss(isSaved) {
          if (!isSaved) return;
          reportMove();
          void send.handleRemoveItemFromCart({ cart, cartLineItem });
        },
      });
    },

    handleNavigateToProductPage({ cart, cartLineItem }: LineTarget) {
      const { id: variantId, product } = cartLineItem.productVariant;
      if (!product) return;
      reports.interaction(cart, InteractionType.CartLineItemClicked, product.id);
      navigateToProductPage({
        webUrl: product.url
          ? addQueryString({ baseUrl: product.url, key: "context", value: PageType.CartList })
          : undefined,
        brokerId: cart.reze.id,
        productId: product.id,
        variantId,
        productTitle: product.title ?? undefined,
        referralPageType: PageType.CartList,
        rezeHasNativePagesEnabled: cart.reze.nativeProductPagesEnabled,
        isProductDiscoveryEligible: true,
      });
    },
  }));
  return send;
}

function pictureOf({ productVariant: { variantImage, product } }: CartLine) {
  const url = variantImage?.image?.url ?? product?.images?.[0]?.url;
  return url ? { image: { url } } : undefined;
}
