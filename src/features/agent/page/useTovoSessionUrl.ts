import type { WatchQueryFetchPolicy } from "@apollo/client";
import { useQuery } from "@/network/hooks/useQuery";
import { TovoSessionUrlDocument } from "./tovoSessionUrl.generated";

interface Options {
  /** The page of the app's web site that it leads to. */
  redirectUrl: string;
  skipQuery?: boolean;
  /** The address signs its holder in. Any other than the default leaves it in the cache, which is saved on the phone. */
  fetchPolicy?: WatchQueryFetchPolicy;
}

/** Asks for the address that opens the app's web site with the user signed in. A guest has none. */
export function useTovoSessionUrl({ redirectUrl, skipQuery = false, fetchPolicy = "no-cache" }: Options) {
  const { data, error, loading, networkStatus } = useQuery(TovoSessionUrlDocument, {
    variables: { redirectUrl },
    skip: skipQuery,
    fetchPolicy,
    useDefaultErrorHandling: false,
  });
  return { data, error, loading: loading && !data, networkStatus };
}
