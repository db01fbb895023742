import { type ReadonlySignal, signal } from "@preact/signals-react";
import { NavigationContainerRefContext } from "@react-navigation/native";
import { createContext, useCallback, useContext } from "react";
import { focusedRoutes } from "@/core/currentPage/currentStack";
import type { Cart } from "@/features/cart/data/cart";
import { useAppState } from "@/navigation/underCart/appState";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";

export interface AddToCartRequest {
  /** The store whose cart receives it. */
  brokerId: string;
  variantId: string;
  /** Flies into the cart. */
  variantImageUrl?: string | null;
  quantity?: number;
  disableAnimation?: boolean;
  /** Whom the purchase is owed to, such as a mini. */
  attribution?: unknown;
  attributes?: unknown;
  sellingPlanId?: string;
}

export interface Carts {
  /** Those that hold something, the last changed first. */
  carts: ReadonlySignal<readonly Cart[]>;
  /** True from the press on "add" on. */
  hasActiveCarts: ReadonlySignal<boolean>;
  loading: ReadonlySignal<boolean>;
  refreshing: ReadonlySignal<boolean>;
  error: ReadonlySignal<unknown>;
  hasNextPage: ReadonlySignal<boolean>;
  /** Doesn't reject. */
  refetch: () => Promise<void>;
  /** Whether the next page has come, if it was asked for. */
  fetchMore: () => Promise<boolean | undefined>;
  /** Also one that isn't loaded yet. */
  findCart: (cartId: string) => Promise<Cart | undefined>;
  /** A view that asks for it while it draws follows the cart. */
  cartForStore: (brokerId: string) => Cart | undefined;
  /** Rejects with what stopped it. Answers the cart's id. */
  addToCart: (request: AddToCartRequest) => Promise<string>;
  /** The same with discount codes, and answers the cart; absent when it holds nothing. */
  addToCartWithCartResponse: (
    request: AddToCartRequest & { discountCodes?: readonly string[] },
  ) => Promise<Cart | undefined>;
  setBrokerLoading: (rezeId: string, loading: boolean) => void;
  setBrokerLineItemLoading: (rezeId: string, lineItemId: string, loading: boolean) => void;
}

const nothing = async () => undefined;
const unavailable = () => Promise.reject(new Error("There are no carts here"));

export const CartsContext = createContext<Carts>({
  carts: signal([]),
  hasActiveCarts: signal(false),
  loading: signal(false),
  refreshing: signal(false),
  error: signal(undefined),
  hasNextPage: signal(false),
  refetch: nothing,
  fetchMore: nothing,
  findCart: nothing,
  cartForStore: () => undefined,
  addToCart: unavailable,
  addToCartWithCartResponse: unavailable,
  setBrokerLoading: () => undefined,
  setBrokerLineItemLoading: () => undefined,
});

/** The user's carts, one a store. */
export const useCarts = () => useContext(CartsContext);

interface CartListParams {
  /** Goes on to pay this one, once for each key. */
  cart?: Cart;
  idempotencyKey?: string;
}

/** Opens the carts over the current screen. */
export function useOpenCart() {
  const { openUnderCart } = useAppState();
  const navigation = useTovoNavigation();
  const container = useContext(NavigationContainerRefContext);
  return useCallback(
    (params: CartListParams = {}) => {
      const [shown] = focusedRoutes(container?.getRootState());
      // They lie under the tabs, where nobody would see them below a mini.
      if (shown?.name === "MiniApp") navigation.navigate("Cart.Index", params);
      else openUnderCart(params);
    },
    [container, navigation, openUnderCart],
  );
}
