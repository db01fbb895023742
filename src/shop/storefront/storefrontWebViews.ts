import type { ReadonlySignal } from "@preact/signals-react";
import { createContext, useContext, useEffect } from "react";
import { useConst } from "@/core/state/hooks";
import { getUrlWithAttributionParams } from "./attributionUrl";
import type { StorefrontWebViewParams } from "./useNavigateToStorefrontWebview";

/** A store's page that stays loaded, shown or not. */
export interface KeptWebView {
  /** Its cache key. */
  id: string;
  params: StorefrontWebViewParams;
  isVisible: boolean;
  isPreloaded: boolean;
  /** Grows when another address takes the page's place. */
  load: number;
}

export interface StorefrontWebViews {
  /** How many mounted callers have preloaded a page, by its key. Changed in place. */
  webViewRefCounts: Map<string, number>;
  preload: (key: string, params: StorefrontWebViewParams) => void;
  open: (key: string, params: StorefrontWebViewParams) => void;
  destroy: (key: string) => void;
  /** For the views that draw the pages. */
  kept: ReadonlySignal<readonly KeptWebView[]>;
  close: (key: string) => void;
  /** A page has slid out, or was never shown. */
  didDismiss: (key: string) => void;
}

export const StorefrontWebViewContext = createContext<StorefrontWebViews | undefined>(undefined);

/** Host and path: by another scheme or with another query it is still the same page of the store. */
export function getCacheKey(uri: string) {
  try {
    const { host, pathname } = new URL(uri);
    return host + pathname;
  } catch {
    return uri;
  }
}

const keyOf = ({ uri }: StorefrontWebViewParams) => getCacheKey(uri) || uri;

/** Whether both ask for the same contents: another variant or checkout can stand in the query alone. */
export function isSameAddress(one: StorefrontWebViewParams, other: StorefrontWebViewParams) {
  return addressOf(one) === addressOf(other);
}

function addressOf({ uri, allowUriQueryParams }: StorefrontWebViewParams) {
  try {
    // What the app itself sets in the query says nothing about the contents.
    const url = getUrlWithAttributionParams({ url: uri, userId: "", context: "", allowUriQueryParams });
    return url.replace(/^\w+:/, "");
  } catch {
    return uri;
  }
}

/**
 * Loads stores' pages ahead, and shows them over the app. A page that was loaded ahead stays until the last of those
 * who did so has gone.
 */
export function useStorefrontWebView() {
  const webViews = useContext(StorefrontWebViewContext);
  if (!webViews) throw new Error("useStorefrontWebView must be used within a StorefrontWebViewProvider");
  const { webViewRefCounts, destroy } = webViews;
  const preloaded = useConst(() => new Set<string>());

  useEffect(
    () => () => {
      for (const key of preloaded) {
        const count = (webViewRefCounts.get(key) ?? 0) - 1;
        webViewRefCounts.set(key, count);
        if (count === 0) destroy(key);
      }
      preloaded.clear();
    },
    [preloaded, webViewRefCounts, destroy],
  );

  return useConst(() => ({
    preload(params: StorefrontWebViewParams) {
      const key = keyOf(params);
      if (!preloaded.has(key)) {
        preloaded.add(key);
        webViewRefCounts.set(key, (webViewRefCounts.get(key) ?? 0) + 1);
      }
      webViews.preload(key, params);
    },
    open: (params: StorefrontWebViewParams) => webViews.open(keyOf(params), params),
  }));
}
