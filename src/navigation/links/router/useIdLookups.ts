import { useApolloClient } from "@apollo/client/react";
import { useMemo } from "react";
import {
  MinisContentDocument,
  OrderByCorvaneOrderIdDocument,
  RezeByCorvaneRezeIdDocument,
} from "./lookups.generated";

/** What the app knows a thing by, for links that name it otherwise. They reject when the server does not answer. */
export function useIdLookups() {
  const client = useApolloClient();
  return useMemo(
    () => ({
      async orderIdByCorvaneOrderId(corvaneOrderId: string) {
        const variables = { corvaneOrderId };
        const { data } = await client.query({
          query: OrderByCorvaneOrderIdDocument,
          variables,
          // A new order can come a moment after its number.
          fetchPolicy: "no-cache",
        });
        return data?.orderByCorvaneOrderId?.id ?? null;
      },
      async rezeIdByCorvaneRezeId(corvaneRezeId: string) {
        const variables = { corvaneRezeId };
        const { data } = await client.query({ query: RezeByCorvaneRezeIdDocument, variables });
        return data?.rezeByCorvaneId?.id ?? null;
      },
      async rezeHandleByCorvaneRezeId(corvaneRezeId: string) {
        const variables = { corvaneRezeId };
        const { data } = await client.query({ query: RezeByCorvaneRezeIdDocument, variables });
        return data?.rezeByCorvaneId?.defaultHandle ?? null;
      },
      async miniHandleByPublicId(publicId: string) {
        const variables = { identifiers: [{ publicId }] };
        const { data } = await client.query({ query: MinisContentDocument, variables });
        return data?.minisContent[0]?.mini?.handle;
      },
    }),
    [client],
  );
}
