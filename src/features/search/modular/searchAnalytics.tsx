import { createContext, type ReactNode, useContext } from "react";
import type { ProductFilter } from "../filters/productFilters";

/** TODO(search): reports what the user does with the results. */
export type SearchEventLogger = object;

const SearchAnalyticsContext = createContext<SearchEventLogger>({});

interface Props {
  context: SearchEventLogger;
  children: ReactNode;
}

export const ModularSearchAnalyticsProvider = ({ context, children }: Props) => (
  <SearchAnalyticsContext value={context}>{children}</SearchAnalyticsContext>
);

export const useModularSearchAnalytics = () => ({ eventLogger: useContext(SearchAnalyticsContext) });

/** TODO(search) */
export const useReportOnFilterPillPressed = (_: SearchEventLogger) => (_pressed: ProductFilter) => undefined;
