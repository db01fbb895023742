import { useEffect } from "react";
import { t } from "@/core/i18n/translator";
import { useAlert } from "@/shared/components/alert/useAlert";

/** Tells the user why they were led here without having asked for it. */
export function useShowRedirectAlertMsg(redirectErrorType: string | undefined) {
  const { showAlert } = useAlert();
  useEffect(() => {
    if (redirectErrorType !== "order_not_found") return;
    showAlert({
      testID: "ORDER_NOT_FOUND_REDIRECT_ERROR",
      title: t("Account.AccountDetails.OrderNotFoundAlert.Title"),
      message: t("Account.AccountDetails.OrderNotFoundAlert.Message"),
      positiveText: t("Account.AccountDetails.OrderNotFoundAlert.ButtonLabel"),
    });
  }, [redirectErrorType, showAlert]);
}
