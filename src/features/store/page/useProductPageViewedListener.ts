import type { OperationVariables, TypedDocumentNode } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { useEventBusConsumer } from "@/core/eventBus";
import { StoreDocument, StoreRecentlyViewedProductsDocument } from "./store.generated";

interface Options {
  rezeId: string;
  /** Default "all". */
  scope?: "all" | "recently-viewed";
}

/** Keeps what a store tells of the user's last products up to date, while they look at one after the other. */
export function useProductPageViewedListener({ rezeId, scope = "all" }: Options) {
  const client = useApolloClient();
  const refresh = <Variables extends OperationVariables>(
    query: TypedDocumentNode<unknown, Variables>,
    variables: NoInfer<Variables>,
  ) => {
    const asked = client.query<unknown, OperationVariables>({
      query,
      variables,
      fetchPolicy: "network-only",
    });
    // Nobody waits for it: what the page shows stays.
    asked.catch(() => undefined);
  };
  useEventBusConsumer({
    eventId: "product_page_viewed",
    observer: (viewed) => {
      if (viewed.rezeId !== rezeId) return;
      if (scope === "all") refresh(StoreDocument, { id: rezeId, includeMinisV2: true });
      else refresh(StoreRecentlyViewedProductsDocument, { rezeId });
    },
  });
}
