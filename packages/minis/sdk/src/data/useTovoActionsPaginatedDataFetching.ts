/*
 * Hands an action to `useActionFetching` with `false` as its last argument, and passes on
 * `fetchMore` and, of `pageInfo`, just `hasNextPage`.
 */
import { type DataAction, type FetchingOptions, useActionFetching } from "./useActionFetching";

/** For what the app answers page by page. */
export function useTovoActionsPaginatedDataFetching<Params extends object, Data>(
  action: DataAction<Params, Data>,
  params: Params,
  options: FetchingOptions<NoInfer<Data>>,
) {
  const { data, pageInfo, loading, error, refetch, fetchMore } = useActionFetching(
    action,
    params,
    options,
    false,
  );
  return { data, loading, error, hasNextPage: pageInfo.hasNextPage, refetch, fetchMore };
}
