import type { MailingAddressInput } from "@app/schema";
import { useState } from "react";
import { getCountryCode } from "@/analytics/rawEvents/countries";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { AddressForm } from "@/features/checkout/address/AddressForm";
import { useAddressForm } from "@/features/checkout/address/useAddressForm";
import { formatAddress } from "@/features/pay/addresses/formatAddress";
import { PaymentCardForm } from "@/features/pay/card-form/PaymentCardForm";
import type { PaymentCardInfo } from "@/features/pay/card-form/usePaymentCardInfo";
import { useSaveCard } from "@/features/pay/card-form/useSaveCard";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { Checkbox } from "@/shared/components/forms/Checkbox";
import { Text } from "@/shared/components/text/Text";
import { useToast } from "@/shared/components/toast/useToast";

interface Props {
  paymentCardInfo: PaymentCardInfo;
  /** Where the user's orders go: mostly the card's bills go there too. */
  shippingAddress?: MailingAddressInput;
  /** The wallet may not hold the shipping address yet. */
  addsShippingAddress?: boolean;
  saveText: string;
  onAdded: () => void;
}

/** A card's form with its billing address. The card lives in the provider around it. */
export function AddPaymentCardView(props: Props) {
  const { paymentCardInfo, shippingAddress, addsShippingAddress, saveText, onAdded } = props;
  const { showError } = useToast();
  const [isSameAddress, setSameAddress] = useState(!!shippingAddress);
  const { form, change, check, refuse } = useAddressForm({
    country: shippingAddress?.country ?? getCountryCode(),
    firstName: shippingAddress?.firstName ?? undefined,
    lastName: shippingAddress?.lastName ?? undefined,
  });

  const { errors, isSaving, updateErrors, checkCard, saveCard } = useSaveCard({
    newAddress: addsShippingAddress ? shippingAddress : undefined,
    onAdded,
    onAddressErrors: (refusal) => send.showAddressErrors(refusal),
  });

  const { send } = useActions(() => ({
    showAddressErrors(refusal: { [field: string]: unknown }) {
      if (isSameAddress && shippingAddress) {
        // The form shows the errors, so it must hold what they speak of.
        change(Object.fromEntries(Object.entries(shippingAddress).filter(([, text]) => text)));
      }
      if (refuse(refusal)) setSameAddress(false);
      else showError();
    },

    save() {
      const isCardReady = checkCard() && paymentCardInfo.rezeContext?.cardSupported !== false;
      const billingAddress = isSameAddress && shippingAddress ? shippingAddress : check();
      if (isCardReady && billingAddress) void saveCard(billingAddress);
    },
  }));

  return (
    <>
      <Text variant="bodyLarge" color="text-secondary">
        {t("Pay.AddPaymentCard.HelpText")}
      </Text>
      <PaymentCardForm
        paymentCardInfo={paymentCardInfo}
        errors={errors}
        onUpdateErrors={updateErrors}
        disabled={isSaving}
      />
      <Text variant="subtitle" accessibilityRole="header" marginTop="space-8">
        {t("Pay.AddPaymentCard.BillingAddressTitle")}
      </Text>
      {shippingAddress && (
        <Checkbox
          label={t("Pay.AddPaymentCard.SameAsShipping")}
          checked={isSameAddress}
          disabled={isSaving}
          onChange={setSameAddress}
        />
      )}
      {isSameAddress && shippingAddress ? (
        <Text color="text-secondary">{Object.values(formatAddress(shippingAddress)).join("\n")}</Text>
      ) : (
        <AddressForm {...form} />
      )}
      <Box paddingTop="space-8">
        <Button size="l" text={saveText} loading={isSaving} onPress={send.save} />
      </Box>
    </>
  );
}
