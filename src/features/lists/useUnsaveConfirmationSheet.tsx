import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { useSheet } from "@/shared/components/sheets/useSheet";
import { Text } from "@/shared/components/text/Text";

/** Asks before a product that other lists hold too leaves the favourites. */
export function useUnsaveConfirmationSheet() {
  const showSheet = useSheet();
  const { send } = useActions(() => ({
    show({ onUnsave }: { onUnsave: () => void }) {
      showSheet(
        () => (
          <Text variant="bodySmall" color="text-tertiary" paddingHorizontal="screen-margin">
            {t("ProductLists.UnsaveConfirmationSheet.Body")}
          </Text>
        ),
        {
          header: { title: t("ProductLists.UnsaveConfirmationSheet.Title") },
          footer: {
            primaryButton: {
              text: t("ProductLists.UnsaveConfirmationSheet.Delete"),
              size: "m",
              dismissModalOnPress: true,
              onPress: onUnsave,
            },
            secondaryButton: {
              text: t("ProductLists.UnsaveConfirmationSheet.Cancel"),
              size: "m",
              dismissModalOnPress: true,
            },
          },
        },
      );
    },
  }));
  return send;
}
