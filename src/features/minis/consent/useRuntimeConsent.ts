import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { useConfirmationSheet } from "@/shared/components/sheets/useConfirmationSheet";
import { useMiniAppContext } from "@/shop/minis/useMiniAppContext";

/** Asks the user whether the mini may read their orders. It is the one right that they are asked for on the way. */
export function useRuntimeConsent() {
  const { showConfirmationSheet } = useConfirmationSheet();
  const { handle, miniInfoSheetData } = useMiniAppContext();
  const name = miniInfoSheetData?.name || handle;
  const { send } = useActions(() => ({
    requestRuntimeConsent: () =>
      new Promise<boolean>((resolve) => {
        showConfirmationSheet({
          title: t("MinisPlatform.RuntimeConsent.Orders.Title", { name }),
          body: t("MinisPlatform.RuntimeConsent.Orders.Body"),
          confirmText: t("MinisPlatform.RuntimeConsent.Allow"),
          cancelText: t("MinisPlatform.RuntimeConsent.Refuse"),
          onConfirm: () => resolve(true),
          onDismiss: () => resolve(false),
        });
      }),
  }));
  return send.requestRuntimeConsent;
}
