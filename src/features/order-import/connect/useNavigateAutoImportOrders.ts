import type { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { useAlert } from "@/shared/components/alert/useAlert";
import { useConnectEmailSheet } from "./useConnectEmailSheet";

interface Visit {
  /** That leads there. */
  page?: PageType;
  params?: {
    /** Why the user is led there without having asked for it. */
    redirectErrorType?: "order_not_found";
    showDismissButton?: boolean;
  };
}

/** Leads to where the user connects mailboxes, from which orders then come by themselves. */
// TODO(account): the screen with the user's mailboxes, in place of the sheet.
export function useNavigateAutoImportOrders() {
  const showConnectEmailSheet = useConnectEmailSheet();
  const { showAlert } = useAlert();
  return useActions(() => ({
    navigateAutoImportOrders({ params }: Visit = {}) {
      showConnectEmailSheet();
      if (params?.redirectErrorType !== "order_not_found") return;
      showAlert({
        title: t("Account.AccountDetails.OrderNotFoundAlert.Title"),
        message: t("Account.AccountDetails.OrderNotFoundAlert.Message"),
        positiveText: t("Account.AccountDetails.OrderNotFoundAlert.ButtonLabel"),
      });
    },
  })).send;
}
