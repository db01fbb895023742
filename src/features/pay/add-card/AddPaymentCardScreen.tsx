import type { NativeStackScreenProps } from "@react-navigation/native-stack";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { PaymentCardProvider } from "@/features/pay/card-form/PaymentCardProvider";
import { useCallerIdentificationSignature } from "@/features/pay/card-form/useCallerIdentificationSignature";
import { usePayAccountPaymentCardInfo } from "@/features/pay/card-form/usePaymentCardInfo";
import type { PayScreens } from "@/features/pay/sign-up/payScreens";
import { WalletFormLayout } from "@/features/pay/WalletFormLayout";
import { useToast } from "@/shared/components/toast/useToast";
import { AddPaymentCardView } from "./AddPaymentCardView";
import { CardScreenPlaceholder } from "./CardScreenPlaceholder";
import type { AddCardOptions } from "./useAddCardForm";
import { useAddressOptions } from "./useAddressOptions";

type Props = NativeStackScreenProps<PayScreens, "PayAddPaymentCard">;

/** Puts a card into the wallet: the first one at the end of its sign-up, or one that something is to be paid with. */
export function AddPaymentCardScreen(props: Props) {
  const { navigation, route } = props;
  const { signature, loading } = useCallerIdentificationSignature();
  const { addressOptions, loadingAddressOptions } = useAddressOptions();
  return (
    <WalletFormLayout
      screenName={PageType.PayAddPaymentCard}
      title={t("Pay.AddPaymentCard.Title")}
      // What came before is done with.
      onClose={route.params?.fromSignup ? () => navigation.getParent()?.goBack() : undefined}
    >
      {loading || loadingAddressOptions ? (
        <CardScreenPlaceholder />
      ) : (
        <PaymentCardProvider callerIdentificationSignature={signature}>
          <WalletCard {...props} addressOptions={addressOptions} />
        </PaymentCardProvider>
      )}
    </WalletFormLayout>
  );
}

type WalletCardProps = Props & Pick<AddCardOptions, "addressOptions">;

function WalletCard({ navigation, route: { params }, addressOptions }: WalletCardProps) {
  const { fromSignup = false, fromInstallments = false, isInterestBearing = false } = params ?? {};
  const { showFeedback } = useToast();
  return (
    <AddPaymentCardView
      paymentCardInfo={usePayAccountPaymentCardInfo()}
      addressOptions={addressOptions}
      origin={isInterestBearing ? "TOVO_APP_INTEREST_BEARING" : "TOVO_APP"}
      saveText={t("Pay.AddPaymentCard.Save")}
      fromSignup={fromSignup}
      fromInstallments={fromInstallments}
      onAdded={() => {
        showFeedback(t("Pay.AddPaymentCard.Added"));
        if (!navigation.isFocused()) return;
        if (fromSignup) navigation.getParent()?.goBack();
        else navigation.goBack();
      }}
    />
  );
}
