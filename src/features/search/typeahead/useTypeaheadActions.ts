import { SearchReferrer } from "@/analytics/vocabulary";
import { useCurrentPageData } from "@/core/currentPage/context";
import { useActions } from "@/core/state/hooks";
import type { Category } from "@/features/search/CategoryGrid";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { useNavigateToStore } from "@/shop/store/useNavigateToStore";
import type { FiltersState } from "../filters/filtersState";
import { useNavigateToOrdersSearch } from "../useNavigateToOrdersSearch";
import { useNavigateToSearch } from "../useNavigateToSearch";
import { useTypeaheadReports } from "./useTypeaheadReports";

export interface TypeaheadProps {
  /** What the user has typed. */
  searchQuery: string;
  /** Of the searches that start here. */
  initialFiltersState?: FiltersState;
  /** The user has chosen a text to search for. */
  onSearch: (query: string) => void;
  /** The typeahead has served: something else opens now. */
  onDone: () => void;
}

interface Choice {
  source: "recent_searches" | "trending_queries" | "trending_categories" | "predictions";
  position: number;
}

export type TypeaheadActions = ReturnType<typeof useTypeaheadActions>;

/** Opens what the user chooses while typing, and reports it. */
export function useTypeaheadActions({ searchQuery, initialFiltersState, onSearch, onDone }: TypeaheadProps) {
  const { getPageType } = useCurrentPageData();
  const navigation = useTovoNavigation();
  const { navigateToStore } = useNavigateToStore();
  const { navigateToSearch } = useNavigateToSearch({ isFromSearch: true });
  const navigateToOrdersSearch = useNavigateToOrdersSearch();
  const reports = useTypeaheadReports();

  return useActions(() => ({
    reportShown: (records: readonly object[]) => reports.shown(searchQuery, records),
    search(query: string, choice: Choice) {
      reports.chosen({ query: searchQuery, id: query, type: "query", isText: true, ...choice });
      onSearch(query);
    },
    openCategory(category: Category, choice: Choice) {
      reports.chosen({ query: searchQuery, id: category.categoryGid, type: "category", ...choice });
      onDone();
      navigateToSearch({
        filtersState: { ...initialFiltersState, category: { ...category, hasChildren: true } },
        referrer: SearchReferrer.CategoryBrowsing,
        referralPageType: getPageType(),
      });
    },
    openStore(rezeId: string, choice: Choice) {
      reports.chosen({ query: searchQuery, id: rezeId, type: "reze", ...choice });
      onDone();
      navigateToStore({ source: getPageType(), params: { rezeId } });
    },
    openOrder(orderId: string, choice: Choice) {
      reports.chosen({ query: searchQuery, id: orderId, type: "order", ...choice });
      onDone();
      navigation.navigate("OrderManagement", { orderId });
    },
    searchOrders() {
      onDone();
      navigateToOrdersSearch({ query: searchQuery });
    },
    /** Before the assistant opens. */
    askAssistant() {
      reports.chosen({ query: searchQuery, id: searchQuery, type: "ai", isText: true, source: "ai_chat" });
      onDone();
    },
  })).send;
}
