import { useNavigation } from "@react-navigation/native";
import { t } from "@/core/i18n/translator";
import type { OnboardingScreens } from "@/features/checkout/onboarding/checkoutSteps";
import { useContinueToReview } from "@/features/checkout/onboarding/useContinueToReview";
import { useCheckoutStore } from "@/features/checkout/store/useCheckoutStore";
import { AddPaymentCardView } from "@/features/pay/add-card/AddPaymentCardView";
import { useCheckoutPaymentCardInfo } from "@/features/pay/card-form/usePaymentCardInfo";

interface Props {
  params: OnboardingScreens["AddPaymentCard"];
}

/** Adds the card that is to pay at a store, which may not take every brand. */
export function CheckoutAddPaymentCardView({ params }: Props) {
  const { brokerId, rezeName, progress, shippingAddress } = params;
  const navigation = useNavigation();
  const continueToReview = useContinueToReview();
  const { supportedCardBrands, ...store } = useCheckoutStore(brokerId);
  const name = rezeName ?? store.name ?? t("Checkout.AddACard.ThisStore");
  return (
    <AddPaymentCardView
      paymentCardInfo={useCheckoutPaymentCardInfo({ name, supportedCardBrands })}
      addressOptions={shippingAddress ? [{ id: "shipping", address: shippingAddress }] : []}
      newAddress={progress.status === "will create pay account" ? shippingAddress : undefined}
      saveText={t("Checkout.AddACard.Save")}
      onAdded={() => navigation.isFocused() && continueToReview(params)}
    />
  );
}
