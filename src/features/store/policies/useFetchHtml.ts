import { useEffect, useState } from "react";
import { bugsnag } from "@/core/crash/bugsnag";
import { useActions, useMountedRef } from "@/core/state/hooks";
import { fetchPage } from "@/platform/webPage";

const HOUR = 3_600_000;

const pages = new Map<string, { timestamp: number; responseHtml: string }>();

export const clearCache = () => pages.clear();

/** Pages that stores write change seldom: each is fetched once an hour. */
async function getHtml(url: string, isFresh: boolean) {
  const known = pages.get(url);
  if (!isFresh && known && Date.now() - known.timestamp < HOUR) return known.responseHtml;
  const responseHtml = await fetchPage(url);
  pages.set(url, { timestamp: Date.now(), responseHtml });
  return responseHtml;
}

interface State {
  url?: string;
  html: string;
  error?: unknown;
}

/** The text of a page; empty until it has come. */
export function useFetchHtml(url: string | undefined) {
  const [state, setState] = useState<State>({ html: "" });
  const isMounted = useMountedRef();
  const { send } = useActions(() => ({
    async fetchHtml(wanted: string, isFresh = false) {
      setState({ html: "" });
      const next = await getHtml(wanted, isFresh).then(
        (html): State => ({ url: wanted, html }),
        (error): State => {
          bugsnag.warn(error instanceof Error ? error : new Error(String(error)));
          return { url: wanted, html: "", error };
        },
      );
      // Only the page that is still wanted.
      if (isMounted.current && wanted === url) setState(next);
    },
  }));
  useEffect(() => {
    if (url) void send.fetchHtml(url);
  }, [url, send]);
  return {
    html: state.html,
    error: state.error,
    loading: !!url && state.url !== url,
    refetch: () => url && void send.fetchHtml(url, true),
  };
}
