import { t } from "@/core/i18n/translator";
import { PaymentCardForm } from "@/features/pay/card-form/PaymentCardForm";
import { Text } from "@/shared/components/text/Text";
import { BillingAddress } from "./BillingAddress";
import { type AddCardOptions, useAddCardForm } from "./useAddCardForm";

interface Props extends AddCardOptions {
  saveText: string;
  /** The last step of the wallet's sign-up. */
  fromSignup?: boolean;
  /** The user knows what the card is for: they are about to pay with it. */
  fromInstallments?: boolean;
}

/** A card's form with its billing address. The card lives in the provider around it. */
export function AddPaymentCardView({ saveText, fromSignup, fromInstallments, ...options }: Props) {
  const { card, billing } = useAddCardForm(options);
  return (
    <>
      {!fromInstallments && (
        <>
          {fromSignup && (
            <Text variant="subtitle" accessibilityRole="header">
              {t("Pay.AddPaymentCard.StepTwoOfTwo")}
            </Text>
          )}
          <Text variant="bodyLarge" color="text-secondary">
            {t("Pay.AddPaymentCard.HelpText")}
          </Text>
        </>
      )}
      <PaymentCardForm {...card} />
      <BillingAddress {...billing} saveText={saveText} />
    </>
  );
}
