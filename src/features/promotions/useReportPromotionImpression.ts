import { useApolloClient } from "@apollo/client/react";
import { useCallback } from "react";
import {
  PromotionImpressionDocument,
  type PromotionImpressionMutationVariables,
} from "./promotions.generated";

/** Gives what counts a view of a promotion on the server. Nobody waits for it, and nobody misses it when it fails. */
export function useReportPromotionImpression() {
  const client = useApolloClient();
  return useCallback(
    (variables: PromotionImpressionMutationVariables) => {
      client
        .mutate({ mutation: PromotionImpressionDocument, variables, fetchPolicy: "no-cache" })
        .catch(() => undefined);
    },
    [client],
  );
}
