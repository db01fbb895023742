import { useApolloClient } from "@apollo/client/react";
import { useMemo } from "react";
import { bugsnag } from "@/core/crash/bugsnag";
import { PayEscrowDiscardDocument } from "./payEscrowInfo.generated";

/** Lets go of the wallet details that a store keeps. What the server has against it comes back in `data`. */
export function usePayEscrowDiscardMutation() {
  const client = useApolloClient();
  return useMemo(
    () => ({
      async discardEscrow() {
        try {
          const { data, error } = await client.mutate({ mutation: PayEscrowDiscardDocument });
          return { data, errors: error ? [error] : undefined };
        } catch (error) {
          bugsnag.warn(error);
          return { data: undefined, errors: [error as Error] };
        }
      },
    }),
    [client],
  );
}
