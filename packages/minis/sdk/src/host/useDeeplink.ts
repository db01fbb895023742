import { useMemo } from "react";
import { parseUrl, type UrlQuery } from "@/core/url";
import { useMinisParams } from "./MinisParamsProvider";

interface Deeplink {
  path?: string;
  queryParams?: UrlQuery;
  /** With its "#", or empty. */
  hash?: string;
}

/** The address that the mini was opened with, taken apart. */
export function useDeeplink(): Deeplink {
  const { initialUrl } = useMinisParams();
  return useMemo(() => {
    if (!initialUrl) return {};
    const { pathname: path, query: queryParams, hash } = parseUrl(initialUrl);
    return { path, queryParams, hash };
  }, [initialUrl]);
}
