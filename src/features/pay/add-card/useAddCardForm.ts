import type { MailingAddressInput } from "@app/schema";
import { useState } from "react";
import { getCountryCode } from "@/analytics/rawEvents/countries";
import { useActions } from "@/core/state/hooks";
import { useAddressForm } from "@/features/checkout/address/useAddressForm";
import type { PaymentCardInfo } from "@/features/pay/card-form/usePaymentCardInfo";
import { useSaveCard } from "@/features/pay/card-form/useSaveCard";
import { useToast } from "@/shared/components/toast/useToast";

export interface AddCardOptions {
  paymentCardInfo: PaymentCardInfo;
  /** Where the user's orders go: mostly the card's bills go there too. */
  shippingAddress?: MailingAddressInput;
  /** The wallet may not hold the shipping address yet. */
  addsShippingAddress?: boolean;
  onAdded: (billingAddress: MailingAddressInput) => void;
}

/** A card and its billing address, until both are in the wallet. The card itself lives in the provider around it. */
export function useAddCardForm({
  paymentCardInfo,
  shippingAddress,
  addsShippingAddress,
  onAdded,
}: AddCardOptions) {
  const { showError } = useToast();
  const [isSameAddress, setSameAddress] = useState(!!shippingAddress);
  const { form, change, check, refuse } = useAddressForm({
    country: shippingAddress?.country ?? getCountryCode(),
    firstName: shippingAddress?.firstName ?? undefined,
    lastName: shippingAddress?.lastName ?? undefined,
  });
  const sameAddress = isSameAddress ? shippingAddress : undefined;

  const { errors, isSaving, updateErrors, checkCard, saveCard } = useSaveCard({
    newAddress: addsShippingAddress ? shippingAddress : undefined,
    onAdded,
    onAddressErrors: (refusal) => send.showAddressErrors(refusal),
  });

  const { send } = useActions(() => ({
    showAddressErrors(refusal: { [field: string]: unknown }) {
      if (sameAddress) {
        // The form shows the errors, so it must hold what they speak of.
        change(Object.fromEntries(Object.entries(sameAddress).filter(([, text]) => text)));
      }
      if (refuse(refusal)) setSameAddress(false);
      else showError();
    },

    save() {
      const isCardReady = checkCard() && paymentCardInfo.rezeContext?.cardSupported !== false;
      const billingAddress = sameAddress ?? check();
      if (isCardReady && billingAddress) void saveCard(billingAddress);
    },
  }));

  return {
    card: { paymentCardInfo, errors, onUpdateErrors: updateErrors, disabled: isSaving },
    billing: { shippingAddress, isSameAddress, setSameAddress, form, isSaving, save: send.save },
  };
}
