import { useNavigation } from "@react-navigation/native";
import { useState } from "react";
import { getCountryCode } from "@/analytics/rawEvents/countries";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { AddressForm, useAddressCountry } from "@/features/checkout/address/AddressForm";
import {
  type AddressErrors,
  type AddressField,
  type AddressValues,
  addressFormOrder,
  clearErrors,
  missingFields,
  toSend,
} from "@/features/checkout/address/addressFields";
import type { OnboardingScreens } from "@/features/checkout/onboarding/checkoutSteps";
import { useContinueToReview } from "@/features/checkout/onboarding/useContinueToReview";
import { useRezeMeta } from "@/features/pay/add-card/useRezeMeta";
import { formatAddress } from "@/features/pay/addresses/formatAddress";
import { PaymentCardForm } from "@/features/pay/card-form/PaymentCardForm";
import { useCheckoutPaymentCardInfo } from "@/features/pay/card-form/usePaymentCardInfo";
import { useSaveCard } from "@/features/pay/card-form/useSaveCard";
import { useQuery } from "@/network/hooks/useQuery";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { Checkbox } from "@/shared/components/forms/Checkbox";
import { Text } from "@/shared/components/text/Text";
import { useToast } from "@/shared/components/toast/useToast";
import { StoreDomainDocument } from "./storeDomain.generated";

interface Props {
  params: OnboardingScreens["AddPaymentCard"];
}

/** The card's form with its billing address, which is mostly the one that the user has just entered. */
export function CheckoutAddPaymentCardView({ params }: Props) {
  const { brokerId, rezeName, progress, shippingAddress } = params;
  const navigation = useNavigation();
  const continueToReview = useContinueToReview();
  const { showError } = useToast();

  const { data } = useQuery(StoreDomainDocument, {
    variables: { id: brokerId },
    // The card can be added without; the payment judges it again.
    useDefaultErrorHandling: false,
  });
  const { supportedCardBrands } = useRezeMeta(data?.reze?.mycorvaneDomain);
  const name = rezeName ?? data?.reze?.name ?? t("Checkout.AddACard.ThisStore");
  const paymentCardInfo = useCheckoutPaymentCardInfo({ name, supportedCardBrands });

  const [isSameAddress, setSameAddress] = useState(!!shippingAddress);
  const [address, setAddress] = useState<AddressValues>({
    country: shippingAddress?.country ?? getCountryCode(),
    firstName: shippingAddress?.firstName ?? undefined,
    lastName: shippingAddress?.lastName ?? undefined,
  });
  const [addressErrors, setAddressErrors] = useState<AddressErrors>({});
  const country = useAddressCountry(address);

  const { errors, isSaving, updateErrors, checkCard, saveCard } = useSaveCard({
    newAddress: progress.status === "will create pay account" ? shippingAddress : undefined,
    onAdded: () => navigation.isFocused() && continueToReview(params),
    onAddressErrors: (refusal) => send.showAddressErrors(refusal),
  });

  const { send } = useActions(() => ({
    changeAddress(field: AddressField, value: string) {
      setAddress((last) => ({
        ...last,
        [field]: value,
        ...(field === "country" && { zoneCode: undefined }),
      }));
      setAddressErrors((last) => clearErrors(last, field));
    },

    showAddressErrors(refusal: { [field: string]: unknown }) {
      const found = addressFormOrder.flatMap((field) =>
        typeof refusal[field] === "string" ? [[field, refusal[field]]] : [],
      );
      if (!found.length) return showError();
      if (isSameAddress && shippingAddress) {
        // The form shows the errors, so it must hold what they speak of.
        const entries = Object.entries(shippingAddress).filter(([, text]) => text);
        setAddress(Object.fromEntries(entries));
        setSameAddress(false);
      }
      setAddressErrors(Object.fromEntries(found));
    },

    save() {
      const isCardReady = checkCard() && paymentCardInfo.rezeContext?.cardSupported !== false;
      if (isSameAddress && shippingAddress) {
        if (isCardReady) void saveCard(shippingAddress);
        return;
      }
      const missing = missingFields(address, country.excluded);
      const text = t("Checkout.Address.Form.Errors.Required");
      setAddressErrors(Object.fromEntries(missing.map((field) => [field, text])));
      if (isCardReady && !missing.length) void saveCard(toSend(address, country.excluded));
    },
  }));

  return (
    <>
      <Text variant="bodyLarge" color="text-secondary">
        {t("Checkout.AddACard.Description")}
      </Text>
      <PaymentCardForm
        paymentCardInfo={paymentCardInfo}
        errors={errors}
        onUpdateErrors={updateErrors}
        disabled={isSaving}
      />
      <Text variant="subtitle" accessibilityRole="header" marginTop="space-8">
        {t("Checkout.AddACard.BillingAddress")}
      </Text>
      {shippingAddress && (
        <Checkbox
          label={t("Checkout.AddACard.SameAsShipping")}
          checked={isSameAddress}
          disabled={isSaving}
          onChange={setSameAddress}
        />
      )}
      {isSameAddress && shippingAddress ? (
        <Text color="text-secondary">{Object.values(formatAddress(shippingAddress)).join("\n")}</Text>
      ) : (
        <AddressForm address={address} errors={addressErrors} {...country} onChange={send.changeAddress} />
      )}
      <Box paddingTop="space-8">
        <Button size="l" text={t("Checkout.AddACard.Save")} loading={isSaving} onPress={send.save} />
      </Box>
    </>
  );
}
