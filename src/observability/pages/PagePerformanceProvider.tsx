import { type PropsWithChildren, useInsertionEffect } from "react";
import { useCurrentPageData } from "@/core/currentPage/context";
import { useOnAppStateChange } from "@/platform/appState";
import { configurePagePerformance, type PageCallback, pagePerformance } from "./pagePerformance";

type Props = PropsWithChildren<{
  /** How long, in milliseconds, the network rests before a page counts as loaded. */
  quietDuration?: number;
  onInteractive?: PageCallback;
  onComplete?: PageCallback;
  onInteractiveAndComplete?: PageCallback;
}>;

/** Measures the current page views. Mounted once, below the current page's provider. */
export function PagePerformanceProvider({ children, quietDuration = 1000, ...callbacks }: Props) {
  const { getPageViewUuid, getPageType } = useCurrentPageData();

  // Before the effects of the screens below, which may report already.
  useInsertionEffect(() => {
    configurePagePerformance({ getPageViewUuid, getPageType, quietDuration, ...callbacks });
  });

  useOnAppStateChange((appState) => {
    if (appState === "background") pagePerformance.markPageAsBackgrounded(getPageViewUuid());
  });

  return <>{children}</>;
}
