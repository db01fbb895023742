import type { ReactNode } from "react";
import type { PageType } from "@/core/currentPage/pageType";
import { useProductSearch } from "@/features/store/search/productSearch";
import { BaseLayout } from "@/navigation/chrome/BaseLayout";
import { isNetworkRequestSettled } from "@/observability/screens/renderPass";
import { usePerformanceMeasureProps } from "@/observability/screens/usePerformanceMeasureProps";

interface Props {
  screenName: PageType;
  children: ReactNode;
}

/** The body of a screen that shows what the search around it finds. Until that has come, nobody can use the screen. */
export function ProductSearchLayout({ screenName, children }: Props) {
  const { results, networkStatus } = useProductSearch();
  const measured = usePerformanceMeasureProps({
    interactiveData: results,
    networkStatus,
    // An answer without results is one, too: the screen offers another try.
    error: !results && isNetworkRequestSettled(networkStatus),
  });
  return (
    <BaseLayout screenName={screenName} renderAfterInteraction={false} performanceMeasureProps={measured}>
      {children}
    </BaseLayout>
  );
}
