// What the app knows of the user and for them. Each hook hands its parameters to the action of its name.
import type { TovoActions } from "@app/minis-platform";
import { useMemo } from "react";
import { MiniEntityNotFoundError } from "../api/errors";
import { useTovoActions } from "../host/TovoActionsProvider";
import { useTovoActionsDataFetching } from "./useTovoActionsDataFetching";
import { useTovoActionsPaginatedDataFetching } from "./useTovoActionsPaginatedDataFetching";

/**
 * What the action takes as its first parameter, with undefined removed so that `skip` can be
 * joined to it.
 */
type Options<Action extends keyof TovoActions> = NonNullable<Parameters<TovoActions[Action]>[0]> & {
  skip?: boolean;
};

/**
 * `skip` is split off because it is for the hook: the action gets only its own parameters. `data`
 * gets a telling name, and the rest of the result is passed on as it comes.
 */
export function useCurrentUser({ skip, ...params }: Options<"getCurrentUser"> = {}) {
  const { getCurrentUser } = useTovoActions();
  const { data, ...rest } = useTovoActionsDataFetching(getCurrentUser, params, {
    skip,
    hook: "useCurrentUser",
  });
  return { currentUser: data, ...rest };
}

export function useBuyerAttributes({ skip, ...params }: Options<"getBuyerAttributes"> = {}) {
  const { getBuyerAttributes } = useTovoActions();
  const { data, ...rest } = useTovoActionsDataFetching(getBuyerAttributes, params, {
    skip,
    hook: "useBuyerAttributes",
  });
  return { buyerAttributes: data, ...rest };
}

/**
 * Goes through the paginated hook, unlike the user and the buyer attributes, since orders come in
 * pages.
 */
export function useOrders({ skip, ...params }: Options<"getOrders"> = {}) {
  const { getOrders } = useTovoActions();
  const { data, ...rest } = useTovoActionsPaginatedDataFetching(getOrders, params, {
    skip,
    hook: "useOrders",
  });
  return { orders: data, ...rest };
}

export function useProductLists({ skip, ...params }: Options<"getProductLists"> = {}) {
  const { getProductLists } = useTovoActions();
  const { data, ...rest } = useTovoActionsPaginatedDataFetching(getProductLists, params, {
    skip,
    hook: "useProductLists",
  });
  return { productLists: data, ...rest };
}

/**
 * Throws instead of returning false, and only for null; undefined passes. It stands outside the
 * hook so that it is the same function at each draw: useActionFetching fetches again when the
 * validator changes.
 */
function isThere(list: unknown) {
  if (list !== null) return;
  throw new MiniEntityNotFoundError({ hook: "useProductList", message: "Product list not found" });
}

/**
 * The options have no default here, unlike in the other hooks of this kind, so a caller has to
 * pass them.
 */
export function useProductList({ skip, ...params }: Options<"getProductList">) {
  const { getProductList } = useTovoActions();
  const { data, ...rest } = useTovoActionsPaginatedDataFetching(getProductList, params, {
    skip,
    hook: "useProductList",
    validator: isThere,
  });
  return { productList: data, ...rest };
}

/**
 * The products are not put through productsOf here, so this hook has no includeSensitive of its
 * own to filter by.
 */
export function useRecommendedProducts({ skip, ...params }: Options<"getRecommendedProducts"> = {}) {
  const { getRecommendedProducts } = useTovoActions();
  const { data, ...rest } = useTovoActionsPaginatedDataFetching(getRecommendedProducts, params, {
    skip,
    hook: "useRecommendedProducts",
  });
  return { products: data, ...rest };
}

export function usePopularProducts({ skip, ...params }: Options<"getPopularProducts"> = {}) {
  const { getPopularProducts } = useTovoActions();
  const { data, ...rest } = useTovoActionsPaginatedDataFetching(getPopularProducts, params, {
    skip,
    hook: "usePopularProducts",
  });
  return { products: data, ...rest };
}

/** Each store once, though recommendations can repeat it on a later page. */
export function useRecommendedShops({ skip, ...params }: Options<"getRecommendedShops"> = {}) {
  const { getRecommendedShops } = useTovoActions();
  const { data, ...rest } = useTovoActionsPaginatedDataFetching(getRecommendedShops, params, {
    skip,
    hook: "useRecommendedShops",
  });
  // A Map keeps the place of the first entry with an id but the value of the last. Pages [A, B]
  // and [A2, C], where A2 has the id of A, give [A2, B, C]. Null stays null while there is no
  // data, and the memo keeps the same array until the data changes.
  const shops = useMemo(() => data && [...new Map(data.map((reze) => [reze.id, reze])).values()], [data]);
  return { shops, ...rest };
}
