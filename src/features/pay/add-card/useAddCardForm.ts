import type { MailingAddressInput, PaymentCardAddRequestOrigin } from "@app/schema";
import { useState } from "react";
import { getCountryCode } from "@/analytics/rawEvents/countries";
import { useActions } from "@/core/state/hooks";
import { useAddressForm } from "@/features/pay/address-form/useAddressForm";
import type { PaymentCardInfo } from "@/features/pay/card-form/usePaymentCardInfo";
import { useSaveCard } from "@/features/pay/card-form/useSaveCard";
import { useToast } from "@/shared/components/toast/useToast";
import type { AddressOption } from "./useAddressOptions";

export interface AddCardOptions {
  paymentCardInfo: PaymentCardInfo;
  /** What the user has given before: mostly the card's bills go to the first of them. */
  addressOptions: readonly AddressOption[];
  /** Goes into the wallet before the card, if it isn't there. */
  newAddress?: MailingAddressInput;
  /** What the card is for, where it isn't a store's checkout. */
  origin?: PaymentCardAddRequestOrigin;
  onAdded: (billingAddress: MailingAddressInput) => void;
}

/** A card and its billing address, until both are in the wallet. The card itself lives in the provider around it. */
export function useAddCardForm({
  paymentCardInfo,
  addressOptions,
  newAddress,
  origin,
  onAdded,
}: AddCardOptions) {
  const { showError } = useToast();
  const usual = addressOptions[0];
  const [chosenId, setChosenId] = useState(usual?.id);
  const chosen = addressOptions.find(({ id }) => id === chosenId)?.address;
  const { form, change, check, refuse } = useAddressForm({
    country: usual?.address.country ?? getCountryCode(),
    firstName: usual?.address.firstName ?? undefined,
    lastName: usual?.address.lastName ?? undefined,
    phone: usual?.address.phone ?? undefined,
  });

  const { errors, refusals, isSaving, updateErrors, checkCard, saveCard } = useSaveCard({
    newAddress,
    origin,
    onAdded,
    onAddressErrors: (refusal) => send.showAddressErrors(refusal),
  });

  const { send } = useActions(() => ({
    showAddressErrors(refusal: { [field: string]: unknown }) {
      if (chosen) {
        // The form shows the errors, so it must hold what they speak of.
        change(Object.fromEntries(Object.entries(chosen).filter(([, text]) => text)));
      }
      if (refuse(refusal)) setChosenId(undefined);
      else showError();
    },

    save() {
      const isCardReady = checkCard(paymentCardInfo);
      const billingAddress = chosen ?? check();
      if (isCardReady && billingAddress) void saveCard(billingAddress);
    },
  }));

  return {
    card: { paymentCardInfo, errors, refusals, onUpdateErrors: updateErrors, disabled: isSaving },
    billing: {
      addressOptions,
      chosenId: chosen && chosenId,
      choose: setChosenId,
      form,
      isSaving,
      save: send.save,
    },
  };
}
