import { t } from "@/core/i18n/translator";
import { clipboard } from "@/platform/clipboard";
import { Icon } from "@/shared/components/icons/Icon";
import { useToast } from "@/shared/components/toast/useToast";
import { Touchable } from "@/shared/components/touchable/Touchable";

export function CopyEmailButton({ email }: { email: string }) {
  const { showInfo, showErrorWithNetworkCheck } = useToast();
  const copy = () =>
    clipboard.setText(email).then(
      () => showInfo(t("Reze.Profile.EmailCopied")),
      // Browsers may refuse it.
      () => showErrorWithNetworkCheck(),
    );
  return (
    <Touchable
      testID="COPY_EMAIL"
      accessibilityRole="menuitem"
      accessibilityLabel={t("Store.ContactSheet.CopyEmailA11yLabel")}
      hitSlop={16}
      onPress={() => void copy()}
    >
      <Icon name="copy" color="text-tertiary" />
    </Touchable>
  );
}
