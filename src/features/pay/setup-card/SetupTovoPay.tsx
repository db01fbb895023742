import { type MailingAddressInput, PaymentCardBrand } from "@app/schema";
import { useNavigation } from "@react-navigation/native";
import { type RefObject, useRef, useState } from "react";
import { bugsnag } from "@/core/crash/bugsnag";
import { t } from "@/core/i18n/translator";
import { useActions, useOnValueChange } from "@/core/state/hooks";
import { BillingAddress } from "@/features/pay/add-card/BillingAddress";
import { useAddCardForm } from "@/features/pay/add-card/useAddCardForm";
import { formatAddress, mapAddressToAddressInput } from "@/features/pay/addresses/formatAddress";
import { useUserPayAddresses } from "@/features/pay/addresses/payAddresses";
import { useIdempotentAddAddress } from "@/features/pay/addresses/useIdempotentAddAddress";
import { isCardNumber } from "@/features/pay/card-form/cardBrands";
import { localPaymentCardErrors, paymentCardGlobalError } from "@/features/pay/card-form/cardErrors";
import { PaymentCardForm } from "@/features/pay/card-form/PaymentCardForm";
import { usePaymentCard } from "@/features/pay/card-form/paymentCard";
import { usePayAccountPaymentCardInfo } from "@/features/pay/card-form/usePaymentCardInfo";
import { useToast } from "@/shared/components/toast/useToast";
import { SetupTovoPayCard } from "./SetupTovoPayCard";
import { SuggestedShippingAddress } from "./SuggestedShippingAddress";

interface Props {
  /** Of what the content scrolls in. */
  scrollHandle: RefObject<{ scrollTo: (to: { y: number; animated: boolean }) => void } | null>;
}

/** Adds a card step by step: first its details, then where its bills go, and where orders go if nobody knows. */
export function SetupTovoPay({ scrollHandle }: Props) {
  const navigation = useNavigation();
  const { payAddresses, preferredAddress } = useUserPayAddresses();
  const { showFeedback } = useToast();
  const [billedTo, setBilledTo] = useState<MailingAddressInput>();

  const leave = () => {
    showFeedback(t("Pay.AddPaymentCard.Added"));
    if (navigation.isFocused()) navigation.goBack();
  };
  if (billedTo) return <ShippingSuggestion address={billedTo} onDone={leave} />;
  return (
    <SetupTovoPayAddCard
      scrollHandle={scrollHandle}
      shippingAddress={
        preferredAddress?.address ? mapAddressToAddressInput(preferredAddress.address) : undefined
      }
      onAdded={(address) => (payAddresses?.length === 0 ? setBilledTo(address) : leave())}
    />
  );
}

interface AddCardProps extends Props {
  shippingAddress?: MailingAddressInput;
  onAdded: (billingAddress: MailingAddressInput) => void;
}

function SetupTovoPayAddCard({ scrollHandle, ...options }: AddCardProps) {
  const [entered] = usePaymentCard();
  const paymentCardInfo = usePayAccountPaymentCardInfo();
  const { card, billing } = useAddCardForm({ paymentCardInfo, ...options });
  const isFormFilled = !Object.keys(localPaymentCardErrors(entered)).length;
  const { type } = paymentCardInfo.brand;

  // The save button stands below, and what is wrong with the card above.
  useOnValueChange(card.errors, (errors) => {
    if (paymentCardGlobalError(errors)) scrollHandle.current?.scrollTo({ y: 0, animated: true });
  });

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
  const [isAdding, setAdding] = useState(false);
  const isRunning = useRef(false);
  const { send } = useActions(() => ({
    async add() {
      if (isRunning.current) return;
      isRunning.current = true;
      setAdding(true);
      try {
        const { payAddress } = await addAddress(address);
        if (!payAddress) throw new Error("The billing address isn't taken as a shipping address");
        onDone();
      } catch (error) {
        bugsnag.warn(error);
        showErrorWithNetworkCheck();
      } finally {
        isRunning.current = false;
        setAdding(false);
      }
    },
  }));
  const { firstName, lastName } = address;
  const name = [firstName, lastName].filter(Boolean).join(" ");
  return (
    <SuggestedShippingAddress
      address={{ formatted: [name, ...Object.values(formatAddress(address))].filter(Boolean) }}
      loading={isAdding}
      onPositive={send.add}
      onNegative={onDone}
    />
  );
}
