import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { useConfirmationSheet } from "@/shared/components/sheets/useConfirmationSheet";

/** Asks before a product that other lists hold too leaves the favourites. */
export function useUnsaveConfirmationSheet() {
  const { showConfirmationSheet } = useConfirmationSheet();
  const { send } = useActions(() => ({
    show: ({ onUnsave }: { onUnsave: () => void }) =>
      showConfirmationSheet({
        title: t("ProductLists.UnsaveConfirmationSheet.Title"),
        body: t("ProductLists.UnsaveConfirmationSheet.Body"),
        confirmText: t("ProductLists.UnsaveConfirmationSheet.Delete"),
        cancelText: t("ProductLists.UnsaveConfirmationSheet.Cancel"),
        onConfirm: onUnsave,
      }),
  }));
  return send;
}
