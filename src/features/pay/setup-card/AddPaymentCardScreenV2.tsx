import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { CardScreenPlaceholder } from "@/features/pay/add-card/CardScreenPlaceholder";
import { useAddressOptions } from "@/features/pay/add-card/useAddressOptions";
import { PaymentCardProvider } from "@/features/pay/card-form/PaymentCardProvider";
import { useCallerIdentificationSignature } from "@/features/pay/card-form/useCallerIdentificationSignature";
import { ScrollableLayout } from "@/navigation/chrome/ScrollableLayout";
import { KeyboardAvoidingView } from "@/shared/components/keyboard/KeyboardAvoidingView";
import { HEADER_HEIGHT_WITH_STATUSBAR } from "@/shared/components/layout/metrics";
import { Spacing } from "@/shared/components/theme/sizes";
import { SetupTovoPay } from "./SetupTovoPay";

/** Puts a card into the wallet from the wallet's own page. */
export function AddPaymentCardScreenV2() {
  const { signature, loading } = useCallerIdentificationSignature();
  const { addressOptions, loadingAddressOptions } = useAddressOptions();
  return (
    <KeyboardAvoidingView offset={HEADER_HEIGHT_WITH_STATUSBAR}>
      <ScrollableLayout
        screenName={PageType.AddPaymentCard}
        headerOptions={{ title: t("AddPaymentCardScreenV2.Title") }}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ flexGrow: 1, paddingTop: Spacing["space-16"], gap: Spacing["space-16"] }}
      >
        {loading || loadingAddressOptions ? (
          <CardScreenPlaceholder />
        ) : (
          <PaymentCardProvider callerIdentificationSignature={signature}>
            <SetupTovoPay addressOptions={addressOptions} />
          </PaymentCardProvider>
        )}
      </ScrollableLayout>
    </KeyboardAvoidingView>
  );
}
