import { useApolloClient } from "@apollo/client/react";
import { useEffect } from "react";
import { useConst } from "@/core/state/hooks";

/**
 * Gives the function that takes what the server has deleted from the cache, once the screen that shows it has gone.
 * Taken away under its own screen it would be asked for again, and leave a placeholder.
 */
export function useEvictOnLeave(__typename: "Delivery" | "Order") {
  const { cache } = useApolloClient();
  const ids = useConst(() => new Set<string>());
  useEffect(
    () => () => {
      for (const id of ids) cache.evict({ id: cache.identify({ __typename, id }) });
    },
    [cache, ids, __typename],
  );
  return (id: string) => void ids.add(id);
}
