import { createContext, type ReactNode, type RefObject, useContext, useMemo, useRef } from "react";
import type { LivePageHandle } from "@/platform/webPage/LivePage";

interface WebViewRef {
  /** Empty for a mini that is no web page. */
  webViewRef: RefObject<LivePageHandle | null>;
}

const WebViewRefContext = createContext<WebViewRef | undefined>(undefined);

/** Around a mini: what is beside its web page can reach that. */
export function WebViewRefProvider({ children }: { children: ReactNode }) {
  const webViewRef = useRef<LivePageHandle>(null);
  return <WebViewRefContext value={useMemo(() => ({ webViewRef }), [])}>{children}</WebViewRefContext>;
}

export function useWebViewRef() {
  const context = useContext(WebViewRefContext);
  if (!context) throw new Error("useWebViewRef must be used within WebViewRefProvider");
  return context;
}
