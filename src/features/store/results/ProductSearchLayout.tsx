import { NetworkStatus } from "@apollo/client";
import type { ReactNode } from "react";
import type { PageType } from "@/core/currentPage/pageType";
import { useProductSearch } from "@/features/store/search/productSearch";
import { BaseLayout } from "@/navigation/chrome/BaseLayout";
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
    error: networkStatus === NetworkStatus.error,
  });
  return (
    <BaseLayout screenName={screenName} renderAfterInteraction={false} performanceMeasureProps={measured}>
      {children}
    </BaseLayout>
  );
}
