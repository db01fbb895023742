import { NetworkStatus } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { computed, effect, type ReadonlySignal, signal } from "@preact/signals-react";
import { uniqBy } from "es-toolkit/array/uniqBy";
import { type ReactNode, useEffect } from "react";
import { bugsnag } from "@/core/crash/bugsnag";
import { useEventBusConsumer } from "@/core/eventBus";
import { t } from "@/core/i18n/translator";
import { sleep } from "@/core/lib/sleep";
import { useActions, useConst, useOnValueChange } from "@/core/state/hooks";
import { mapAddressToAddressInput } from "@/features/pay/addresses/formatAddress";
import { useUserPayAddresses } from "@/features/pay/addresses/payAddresses";
import { showInCartButton } from "@/navigation/tabs/cart/cartContents";
import { askUntilAnswered } from "@/network/hooks/askUntilAnswered";
import { fetchNextPage } from "@/network/hooks/fetchNextPage";
import { settled } from "@/network/hooks/settled";
import { useQuerySignal } from "@/network/hooks/useQuerySignal";
import { useAuthentication } from "@/network/session/authentication";
import { useRetryOnceConnected } from "@/platform/connection/useRetryOnceConnected";
import type { CartNodeFragment } from "@/shop/cart/cart.generated";
import { type AddToCartRequest, type Carts, CartsContext } from "@/shop/cart/carts";
import { addLine } from "./addLine";
import {
  type Cart,
  calculateTotalCartProductsCount,
  cartNodeToCart,
  DEFAULT_CART_LIST_VARIABLES,
} from "./cart";
import { CartDiscountCodesUpdateDocument, CartsDocument } from "./cart.generated";

/** Keeps the user's carts for the whole app. */
export function CartsProvider({ children }: { children: ReactNode }) {
  const client = useApolloClient();
  const { isLoggedIn, isGuestUser, userId } = useAuthentication();
  const { preferredAddress } = useUserPayAddresses();
  const query = useQuerySignal(CartsDocument, {
    variables: DEFAULT_CART_LIST_VARIABLES,
    skip: !isLoggedIn.value,
    // The saved answer may hold carts that are long paid.
    fetchPolicy: "cache-and-network",
    // Whoever shows the carts shows the failure.
    useDefaultErrorHandling: false,
  });

  const state = useConst(() => {
    // As often as it is busy: two products can be on their way into one cart.
    const busy = signal<readonly string[]>([]);
    const setBusy = (key: string, isBusy: boolean) => {
      const keys = busy.peek();
      busy.value = isBusy ? [...keys, key] : keys.filter((_, index) => index !== keys.indexOf(key));
    };
    const toCart = cartsOnce(() => busy.value);
    const carts = computed(() => {
      const nodes = uniqBy(query.data.value?.carts?.nodes ?? [], ({ id }) => id);
      return nodes.flatMap((node) => (node.lines?.nodes.length ? (toCart(node) ?? []) : []));
    });
    return {
      setBusy,
      toCart,
      carts,
      hasActiveCarts: computed(() => busy.value.length > 0 || carts.value.length > 0),
      refreshing: computed(() => query.networkStatus.value === NetworkStatus.refetch),
      hasNextPage: computed(() => query.data.value?.carts?.pageInfo.hasNextPage ?? false),
    };
  });
  const { carts, hasActiveCarts, toCart, setBusy, refreshing, hasNextPage } = state;

  const { send } = useActions(() => ({
    async refetch() {
      // That one may be from before a change, and the client doesn't ask a second time beside it.
      await answered(query.networkStatus);
      await send.ask().catch(() => undefined);
    },
    async ask() {
      if (!isLoggedIn.peek()) return;
      const { first } = DEFAULT_CART_LIST_VARIABLES;
      // The first page alone would take the other carts from under the user.
      query.askWith({ first: Math.max(first, query.data.peek()?.carts?.nodes.length ?? 0) });
      await query.refetch();
    },
    /** Prices in a former currency, or a cart that is paid, would stay. */
    askUntilAnswered: () => void askUntilAnswered(send.ask),
    /** After a change: the list may not have been loaded, or be on its way from before. */
    async refetchOutdated() {
      if (!query.data.peek() || query.networkStatus.peek() < NetworkStatus.ready) await send.refetch();
    },
    fetchMore: () => fetchNextPage(query, "carts", (after) => ({ ...DEFAULT_CART_LIST_VARIABLES, after })),
    async findCart(cartId: string) {
      const find = () => carts.peek().find(({ id }) => id === cartId);
      // It may have been filled a moment ago, and comes first then.
      if (!find()) await send.refetch();
      const lastPage = () => query.data.peek()?.carts?.pageInfo;
      for (let asked: unknown; !find() && lastPage()?.hasNextPage && lastPage() !== asked; ) {
        asked = lastPage();
        await send.fetchMore();
      }
      return find();
    },

    async add({ brokerId, variantId, variantImageUrl, disableAnimation = false, ...line }: AddToCartRequest) {
      // Who pays now would pay without it.
      setBusy(brokerId, true);
      const { quantity = 1, attribution, attributes, sellingPlanId } = line;
      const mailingAddress = preferredAddress?.address && mapAddressToAddressInput(preferredAddress.address);
      const release = () => setBusy(brokerId, false);
      try {
        const cart = await addLine(
          client,
          { rezeId: brokerId, variantId, quantity, attribution, attributes, sellingPlanId, mailingAddress },
          { variantImageUrl: variantImageUrl ?? undefined, disableAnimation },
        );
        void send.refetchOutdated().finally(release);
        return cart;
      } catch (error) {
        // The server may have taken it all the same.
        void send.refetch().finally(release);
        throw error;
      }
    },
    addToCart: async (request: AddToCartRequest) => (await send.add(request)).id,
    async addToCartWithCartResponse({
      discountCodes,
      ...request
    }: AddToCartRequest & { discountCodes?: readonly string[] }): Promise<Cart | undefined> {
      const node = await send.add(request);
      const known = (node.discountAllocations ?? []).flatMap((allocation) =>
        allocation.__typename === "CartCodeDiscountAllocation" ? allocation.code || [] : [],
      );
      const isHonoured =
        !discountCodes || (await send.applyCodes(request.brokerId, [...known, ...discountCodes]));
      const cart = node.lines?.nodes.length ? toCart(node) : undefined;
      if (!cart || isHonoured) return cart;
      return { ...cart, warnings: [...cart.warnings, t("Cart.Warnings.DiscountNotHonoured")] };
    },
    /** A code that fails leaves the line in the cart: whoever adds it again would pay for two. */
    async applyCodes(rezeId: string, discountCodes: string[]) {
      try {
        await client.mutate({
          mutation: CartDiscountCodesUpdateDocument,
          variables: { rezeId, discountCodes },
          // Its answer has less than the list needs.
          fetchPolicy: "no-cache",
        });
        void send.refetch();
        return true;
      } catch (error) {
        bugsnag.warn(error);
        return false;
      }
    },
  }));

  useRetryOnceConnected(!!query.error.value, send.askUntilAnswered);
  useOnValueChange(userId.value, (_, previous) => {
    if (previous) void send.refetch();
  });
  // Who signs in may keep their id, and finds what they left in the carts elsewhere.
  useOnValueChange(isGuestUser.value, (_, wasGuest) => {
    if (wasGuest) void send.refetch();
  });
  useEventBusConsumer({
    eventIds: [
      "checkout_exited",
      "order_confirmed",
      "removed_from_cart",
      "storefront_webview_closed",
      "storefront_webview_order_confirmed",
    ],
    observer: () => void send.refetch(),
  });
  useEffect(
    () =>
      effect(() =>
        showInCartButton({
          hasActiveCarts: hasActiveCarts.value,
          productsCount: calculateTotalCartProductsCount(query.data.value),
        }),
      ),
    [hasActiveCarts, query],
  );

  const value = useConst(
    (): Carts => ({
      carts,
      hasActiveCarts,
      refreshing,
      hasNextPage,
      loading: query.loading,
      error: query.error,
      refetch: send.refetch,
      fetchMore: send.fetchMore,
      findCart: send.findCart,
      cartForStore: (brokerId) => carts.value.find(({ reze }) => reze.id === brokerId),
      addToCart: send.addToCart,
      addToCartWithCartResponse: send.addToCartWithCartResponse,
      setBrokerLoading: setBusy,
      setBrokerLineItemLoading(rezeId, lineItemId, loading) {
        setBusy(`${rezeId}/${lineItemId}`, loading);
        if (!loading) void send.refetchOutdated();
      },
    }),
  );
  return <CartsContext value={value}>{children}</CartsContext>;
}

/** Resolves when no answer is on its way. */
async function answered(status: ReadonlySignal<NetworkStatus>) {
  if (status.peek() >= NetworkStatus.ready) return;
  await settled(status);
  // Until then the client would give the same answer again.
  await sleep(0);
}

/** A cart stays the same object while neither it nor what is under way with it changes, so that its card needn't draw. */
function cartsOnce(getBusy: () => readonly string[]) {
  const made = new WeakMap<CartNodeFragment, { key: string; cart: Cart | undefined }>();
  return (node: CartNodeFragment) => {
    const rezeId = node.reze?.id;
    const busy = getBusy();
    const lineItemLoading = (lineId: string) => busy.includes(`${rezeId}/${lineId}`);
    const loading = rezeId !== undefined && busy.includes(rezeId);
    const busyLines = (node.lines?.nodes ?? []).filter(({ id }) => lineItemLoading(id)).map(({ id }) => id);
    const key = [loading, ...busyLines].join();
    const known = made.get(node);
    if (known?.key === key) return known.cart;
    const cart = cartNodeToCart(node, { loading, lineItemLoading });
    made.set(node, { key, cart });
    return cart;
  };
}
