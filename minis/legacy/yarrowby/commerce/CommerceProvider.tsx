/*
 * Joins what the player tells of the sale with what the server knows of the store and its
 * products. The player's side merges fields into the sale state; its product IDs drive a query,
 * and the store's ID from the entry point drives another. Both results, with the sale's fields,
 * form one state for the context. In the other direction, a finished checkout is reported to the
 * player. Failed queries are asked again at intervals until they succeed.
 */
import { useCheckoutSuccessfully, useMinisParams, useMinisQuery } from "@app/minis-legacy-sdk";
import { type ReactNode, useEffect, useMemo, useState } from "react";
import type { WebViewActions } from "../player/WebViewActions";
import { YARROWBY_ENV } from "../state/constants";
import { type CommerceError, CommerceErrorCode } from "../state/errors";
import { createShowContext, type MergeState, useMergedState } from "../state/showState";
import {
  YarrowbyProductsDocument,
  type YarrowbyProductsQuery,
  YarrowbyRezeDocument,
  type YarrowbyRezeQuery,
} from "./commerce.generated";

export type SaleProduct = NonNullable<NonNullable<YarrowbyProductsQuery["reze"]>["productsByIds"][number]>;

/** What the player tells of the sale. */
interface SaleState {
  saleActive?: boolean;
  featuredProductId?: string;
  activeSaleId?: string;
  productIds?: readonly string[];
  discountCode?: string;
  discountType?: string;
}
interface CommerceState extends SaleState {
  rezeId?: string;
  reze?: YarrowbyRezeQuery["reze"];
  products: readonly SaleProduct[];
  commerceAvailable: boolean;
  error?: CommerceError;
}
type CommerceActions = Pick<WebViewActions, "checkoutCompleted">;

interface CommerceContextValue extends Partial<CommerceActions> {
  commerceState: CommerceState;
  /**
   * Takes the sale's fields alone. Store, products, availability and error are derived on each
   * render and can't be set from outside.
   */
  setCommerceState: MergeState<SaleState>;
  setupCommerceWebViewActions: (actions: CommerceActions) => void;
}

const [CommerceContext, useCommerceContext] = createShowContext<CommerceContextValue>("Commerce");

export { CommerceContext, useCommerceContext };

/** The store, and what is on sale in its show. */
export function CommerceProvider({ children }: { children: ReactNode }) {
  const rezeId = useMinisParams().entryPointParams?.rezeGID;
  const [sale, setCommerceState] = useMergedState<SaleState>({});
  const [actions, setupCommerceWebViewActions] = useState<CommerceActions>();
  const { reze, rezeError } = useSellingReze(rezeId);
  const { products, productsError } = useSaleProducts(rezeId, sale.productIds);

  // The player gets the order's number wrapped as a global ID, so 123 ends in `Order/123`. A
  // checkout that completes before the actions are set up is not reported.
  useCheckoutSuccessfully((orderId) => actions?.checkoutCompleted(`gid://corvane/Order/${orderId}`));

  // Commerce is available when the player has said that the sale is active and at least one
  // product has loaded; an unset `saleActive` counts as no. If both queries failed, the store's
  // error is the one shown.
  const commerceState: CommerceState = {
    ...sale,
    rezeId,
    reze,
    products,
    commerceAvailable: sale.saleActive === true && products.length > 0,
    error: rezeError ?? productsError,
  };
  return (
    <CommerceContext value={{ commerceState, setCommerceState, setupCommerceWebViewActions, ...actions }}>
      {children}
    </CommerceContext>
  );
}

function useSellingReze(rezeId: string | undefined): {
  reze?: YarrowbyRezeQuery["reze"];
  rezeError?: CommerceError;
} {
  // The empty string just satisfies the variable's type: without an ID the query is skipped.
  const { data, error, refetch } = useMinisQuery(YarrowbyRezeDocument, {
    variables: { rezeId: rezeId ?? "" },
    skip: !rezeId,
  });
  useAskAgain(error, refetch);
  const reze = data?.reze;
  // This check stands below the hooks, which have to run in the same order on every render.
  if (!rezeId) {
    const body = "Reze ID not found. Expected a Reze ID to be supplied via Tovo App's entryPointParams";
    return { rezeError: { code: CommerceErrorCode.NO_REZE_ID, body } };
  }
  if (error) {
    return { reze, rezeError: { code: CommerceErrorCode.REZE_NOT_FOUND, body: JSON.stringify(error) } };
  }
  // Judged only when there is data, so a query still under way yields neither a store nor an
  // error. A store without a domain counts as not found.
  if (data && !reze?.permanentDomain?.host) {
    const body = `Couldn't find store for '${rezeId}' on environment '${YARROWBY_ENV}'. Ensure the store has both the 'Tovo Channel' and 'Yarrowby' apps installed.`;
    return { reze, rezeError: { code: CommerceErrorCode.REZE_NOT_FOUND, body } };
  }
  return { reze };
}

/** The last ones that came stay, whatever the player or the server says later. */
function useSaleProducts(rezeId: string | undefined, productIds: readonly string[] = []) {
  // An empty list of IDs asks nothing of the server.
  const { data, previousData, error, refetch } = useMinisQuery(YarrowbyProductsDocument, {
    variables: { rezeId: rezeId ?? "", productIds: [...productIds] },
    skip: !rezeId || !productIds.length,
  });
  useAskAgain(error, refetch);
  // While a query for new IDs runs, `data` is empty and the previous answer fills in, so the
  // products don't vanish between two lists.
  const found = (data ?? previousData)?.reze?.productsByIds;
  // Leaves out the IDs that the server found nothing for: [a, null, b] becomes [a, b]. The memo
  // keeps the same array until the answer changes.
  const products = useMemo(() => (found ?? []).flatMap((product) => product ?? []), [found]);
  const productsError: CommerceError | undefined = error && {
    code: CommerceErrorCode.PRODUCTS_NOT_FOUND,
    body: JSON.stringify(error),
  };
  return { products, productsError };
}

/**
 * Milliseconds between two attempts.
 */
const PAUSE = 3000;

/** The notice of an error covers the running show: it is to go as soon as there is an answer. */
function useAskAgain(error: unknown, refetch: () => Promise<unknown>) {
  // Reduced to a boolean so that a new error object from a failed attempt doesn't restart the
  // timer. The interval runs from the first failure until the error is gone.
  const hasFailed = Boolean(error);
  useEffect(() => {
    if (!hasFailed) return;
    // The rejection is dropped because the next tick tries again anyway; uncaught, it would
    // surface as an unhandled rejection.
    const timer = setInterval(() => void refetch().catch(() => undefined), PAUSE);
    return () => clearInterval(timer);
  }, [hasFailed, refetch]);
}
