import type { PageType } from "@/core/currentPage/pageType";
import { useActions } from "@/core/state/hooks";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";

interface Visit {
  /** That leads there, where it isn't the page that the user sees. */
  page?: PageType;
  params?: {
    /** Why the user is led there without having asked for it. */
    redirectErrorType?: "order_not_found";
  };
}

/** Leads to where the user connects mailboxes, from which orders then come by themselves. */
export function useNavigateAutoImportOrders() {
  const navigation = useTovoNavigation();
  return useActions(() => ({
    navigateAutoImportOrders({ page, params }: Visit = {}) {
      navigation.navigate("ProgressiveOnboarding.AutoImportOrdersProfile", {
        referralType: page,
        redirectErrorType: params?.redirectErrorType,
      });
    },
  })).send;
}
