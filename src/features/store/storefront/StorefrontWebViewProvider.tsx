import { signal } from "@preact/signals-react";
import type { ReactNode } from "react";
import { useConst } from "@/core/state/hooks";
import {
  isSameAddress,
  type KeptWebView,
  StorefrontWebViewContext,
  type StorefrontWebViews,
} from "@/shop/storefront/storefrontWebViews";

/** Keeps stores' pages for the whole app. `StorefrontWebViewHost` draws them. */
export function StorefrontWebViewProvider({ children }: { children: ReactNode }) {
  return <StorefrontWebViewContext value={useConst(keepWebViews)}>{children}</StorefrontWebViewContext>;
}

function keepWebViews(): StorefrontWebViews {
  const webViewRefCounts = new Map<string, number>();
  const kept = signal<readonly KeptWebView[]>([]);
  /** Those that the user sees, also while they slide out. */
  const onScreen = new Set<string>();

  const find = (key: string) => kept.peek().find(({ id }) => id === key);
  const add = (page: KeptWebView) => {
    kept.value = [...kept.peek(), page];
  };
  const change = (key: string, changes: Partial<KeptWebView>) => {
    kept.value = kept.peek().map((page) => (page.id === key ? { ...page, ...changes } : page));
  };
  const drop = (key: string) => {
    kept.value = kept.peek().filter(({ id }) => id !== key);
  };

  return {
    webViewRefCounts,
    kept,
    preload(key, params) {
      // Another variant's address must not take the page from under a user who is in the middle of it.
      if (!find(key)) add({ id: key, params, isVisible: false, isPreloaded: true, load: 0 });
    },
    open(key, params) {
      onScreen.add(key);
      for (const { id, isVisible } of kept.peek())
        if (isVisible && id !== key) change(id, { isVisible: false });
      const page = find(key);
      if (!page) add({ id: key, params, isVisible: true, isPreloaded: false, load: 0 });
      else if (isSameAddress(page.params, params)) change(key, { isVisible: true });
      else change(key, { params, isVisible: true, isPreloaded: false, load: page.load + 1 });
    },
    close: (key) => change(key, { isVisible: false }),
    destroy(key) {
      // The screen that preloaded it can go while the user pays in it.
      if (!onScreen.has(key)) drop(key);
    },
    didDismiss(key) {
      if (find(key)?.isVisible) return;
      onScreen.delete(key);
      if (!webViewRefCounts.get(key)) drop(key);
    },
  };
}
