/*
 * Hands one action to `useActionFetching` with `true` as its last argument, and leaves the paging
 * fields out of the result.
 */
import { type DataAction, type FetchingOptions, useActionFetching } from "./useActionFetching";

/** For one thing that the app answers. */
export function useTovoActionsDataFetching<Params extends object, Data>(
  action: DataAction<Params, Data>,
  params: Params,
  options: FetchingOptions<NoInfer<Data>>,
) {
  const { data, loading, error, refetch } = useActionFetching(action, params, options, true);
  return { data, loading, error, refetch };
}
