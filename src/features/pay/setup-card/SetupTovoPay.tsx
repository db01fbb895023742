import { type MailingAddressInput, PaymentCardBrand } from "@app/schema";
import { useNavigation } from "@react-navigation/native";
import { useState } from "react";
import { bugsnag } from "@/core/crash/bugsnag";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { useOneAtATime } from "@/core/state/useOneAtATime";
import { BillingAddress } from "@/features/pay/add-card/BillingAddress";
import { type AddCardOptions, useAddCardForm } from "@/features/pay/add-card/useAddCardForm";
import { formatAddress } from "@/features/pay/addresses/formatAddress";
import { useIdempotentAddAddress } from "@/features/pay/addresses/useIdempotentAddAddress";
import { isCardNumber } from "@/features/pay/card-form/cardBrands";
import { localPaymentCardErrors } from "@/features/pay/card-form/cardErrors";
import { PaymentCardForm } from "@/features/pay/card-form/PaymentCardForm";
import { usePaymentCard } from "@/features/pay/card-form/paymentCard";
import { usePayAccountPaymentCardInfo } from "@/features/pay/card-form/usePaymentCardInfo";
import { useToast } from "@/shared/components/toast/useToast";
import { SetupTovoPayCard } from "./SetupTovoPayCard";
import { SuggestedShippingAddress } from "./SuggestedShippingAddress";

type Props = Pick<AddCardOptions, "addressOptions">;

/** Adds a card step by step: first its details, then where its bills go, and where orders go if nobody knows. */
export function SetupTovoPay({ addressOptions }: Props) {
  const navigation = useNavigation();
  const { showFeedback } = useToast();
  const [billedTo, setBilledTo] = useState<MailingAddressInput>();

  const leave = () => {
    showFeedback(t("Pay.AddPaymentCard.Added"));
    if (navigation.isFocused()) navigation.goBack();
  };
  if (billedTo) return <ShippingSuggestion address={billedTo} onDone={leave} />;
  return (
    <SetupTovoPayAddCard
      addressOptions={addressOptions}
      origin="TOVO_APP"
      onAdded={(address) => (addressOptions.length ? leave() : setBilledTo(address))}
    />
  );
}

function SetupTovoPayAddCard(options: Omit<AddCardOptions, "paymentCardInfo">) {
  const [entered] = usePaymentCard();
  const paymentCardInfo = usePayAccountPaymentCardInfo();
  const { card, billing } = useAddCardForm({ paymentCardInfo, ...options });
  const isFormFilled = !Object.keys(localPaymentCardErrors(entered)).length;
  const { type } = paymentCardInfo.brand;

  return (
    <>
      <SetupTovoPayCard
        brand={type in PaymentCardBrand ? (type as PaymentCardBrand) : PaymentCardBrand.unknown}
        lastFourDigits={isCardNumber(entered.number) ? entered.number.slice(-4) : undefined}
        isFormFilled={isFormFilled}
      />
      <PaymentCardForm {...card} />
      {isFormFilled && <BillingAddress {...billing} saveText={t("Pay.AddPaymentCard.Save")} />}
    </>
  );
}

function ShippingSuggestion({ address, onDone }: { address: MailingAddressInput; onDone: () => void }) {
  const addAddress = useIdempotentAddAddress();
  const { showErrorWithNetworkCheck } = useToast();
  const { isBusy, run } = useOneAtATime();
  const { send } = useActions(() => ({
    async add() {
      try {
        const { payAddress } = await addAddress(address);
        if (!payAddress) throw new Error("The billing address isn't taken as a shipping address");
        onDone();
      } catch (error) {
        bugsnag.warn(error);
        showErrorWithNetworkCheck();
      }
    },
  }));
  const { firstName, lastName } = address;
  const name = [firstName, lastName].filter(Boolean).join(" ");
  return (
    <SuggestedShippingAddress
      address={{ formatted: [name, ...Object.values(formatAddress(address))].filter(Boolean) }}
      loading={isBusy}
      onPositive={() => void run(send.add)}
      onNegative={onDone}
    />
  );
}
