import { useNavigation } from "@react-navigation/native";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { mapAddressToAddressInput } from "@/features/pay/addresses/formatAddress";
import { useUserPayAddresses } from "@/features/pay/addresses/payAddresses";
import { PaymentCardProvider } from "@/features/pay/card-form/PaymentCardProvider";
import { useCallerIdentificationSignature } from "@/features/pay/card-form/useCallerIdentificationSignature";
import { usePayAccountPaymentCardInfo } from "@/features/pay/card-form/usePaymentCardInfo";
import { ScrollableLayout } from "@/navigation/chrome/ScrollableLayout";
import { KeyboardAvoidingView } from "@/shared/components/keyboard/KeyboardAvoidingView";
import { HEADER_HEIGHT_WITH_STATUSBAR } from "@/shared/components/layout/metrics";
import { Spacing } from "@/shared/components/theme/sizes";
import { useToast } from "@/shared/components/toast/useToast";
import { AddPaymentCardView } from "./AddPaymentCardView";
import { CardScreenPlaceholder } from "./CardScreenPlaceholder";

/** Puts one more card into the wallet. */
export function AddPaymentCardScreen() {
  const { signature, loading } = useCallerIdentificationSignature();
  const { loading: isLoadingAddresses, payAddresses } = useUserPayAddresses();
  return (
    <KeyboardAvoidingView offset={HEADER_HEIGHT_WITH_STATUSBAR}>
      <ScrollableLayout
        screenName={PageType.PayAddPaymentCard}
        headerOptions={{ title: t("Pay.AddPaymentCard.Title") }}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ paddingTop: Spacing["space-16"], gap: Spacing["space-16"] }}
      >
        {loading || (isLoadingAddresses && !payAddresses) ? (
          <CardScreenPlaceholder />
        ) : (
          <PaymentCardProvider callerIdentificationSignature={signature}>
            <WalletCard />
          </PaymentCardProvider>
        )}
      </ScrollableLayout>
    </KeyboardAvoidingView>
  );
}

function WalletCard() {
  const navigation = useNavigation();
  const { preferredAddress } = useUserPayAddresses();
  const { showFeedback } = useToast();
  return (
    <AddPaymentCardView
      paymentCardInfo={usePayAccountPaymentCardInfo()}
      shippingAddress={
        preferredAddress?.address ? mapAddressToAddressInput(preferredAddress.address) : undefined
      }
      saveText={t("Pay.AddPaymentCard.Save")}
      onAdded={() => {
        showFeedback(t("Pay.AddPaymentCard.Added"));
        if (navigation.isFocused()) navigation.goBack();
      }}
    />
  );
}
