import type { PageType } from "@/core/currentPage/pageType";
import { useActions } from "@/core/state/hooks";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";

/** Leads to where a package is added by its number. */
export function useNavigateToAddDelivery() {
  const navigation = useTovoNavigation();
  return useActions(() => ({
    navigateToAddDelivery: (params: { referral: { pageType: PageType } }) =>
      navigation.navigate("AddDelivery", params),
  })).send;
}
