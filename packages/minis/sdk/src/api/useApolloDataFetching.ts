import type { OperationVariables, TypedDocumentNode } from "@apollo/client";
import type { useQuery } from "@apollo/client/react";
import { useMemo } from "react";
import type { CheckOptions } from "./faultOf";
import { useCheckedQuery } from "./useCheckedQuery";

/** What the SDK's hooks for one thing of the minis API stand on. */
export function useApolloDataFetching<Data, Variables extends OperationVariables>(
  document: TypedDocumentNode<Data, Variables>,
  options: useQuery.Options<NoInfer<Data>, NoInfer<Variables>>,
  check: CheckOptions<NoInfer<Data>>,
) {
  const { data, loading, error, refetch } = useCheckedQuery(document, options, check).result;
  return useMemo(() => ({ data, loading, error, refetch }), [data, loading, error, refetch]);
}
