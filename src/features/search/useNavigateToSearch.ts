import type { SearchReferrer } from "@/analytics/vocabulary";
import type { PageType } from "@/core/currentPage/pageType";
import { useActions } from "@/core/state/hooks";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";

interface SearchTarget {
  referrer: SearchReferrer;
  filtersState?: object;
  referralPageType?: PageType;
  referralSectionName?: string;
}

/** Opens the search with a search that is under way. TODO(search): its session. */
export function useNavigateToSearch() {
  const navigation = useTovoNavigation();
  return useActions(() => ({
    navigateToSearch: (target: SearchTarget) => navigation.push("DiscoverySearch", target),
  })).send;
}
