import { t } from "@/core/i18n/translator";
import { clipboard } from "@/platform/clipboard";
import type { RowAction } from "@/shared/components/accessibility/rowActions";
import { Icon } from "@/shared/components/icons/Icon";
import { useToast } from "@/shared/components/toast/useToast";
import { Touchable } from "@/shared/components/touchable/Touchable";

/** What copies a merchant's address, and what a screen reader calls that. */
export function useCopyEmail(email: string): RowAction {
  const { showInfo, showErrorWithNetworkCheck } = useToast();
  return {
    label: t("Store.ContactSheet.CopyEmailA11yLabel"),
    press: () =>
      void clipboard.setText(email).then(
        () => showInfo(t("Reze.Profile.EmailCopied")),
        // Browsers may refuse it.
        () => showErrorWithNetworkCheck(),
      ),
  };
}

export const CopyEmailButton = ({ label, press }: RowAction) => (
  <Touchable
    testID="COPY_EMAIL"
    accessibilityRole="menuitem"
    accessibilityLabel={label}
    hitSlop={16}
    onPress={press}
  >
    <Icon name="copy" color="text-tertiary" />
  </Touchable>
);
