import type { NativeStackScreenProps } from "@react-navigation/native-stack";
import { useRef, useState } from "react";
import { getCountryCode } from "@/analytics/rawEvents/countries";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { AddressForm, useAddressCountry } from "@/features/checkout/address/AddressForm";
import {
  type AddressErrors,
  type AddressField,
  type AddressValues,
  clearErrors,
  missingFields,
  toSend,
} from "@/features/checkout/address/addressFields";
import {
  CheckoutStep,
  checkoutParamsOf,
  type OnboardingScreens,
} from "@/features/checkout/onboarding/checkoutSteps";
import { StepLayout } from "@/features/checkout/onboarding/StepLayout";
import { useCheckoutOnboardingHeader } from "@/features/checkout/onboarding/useCheckoutOnboardingHeader";
import { useAddAddress } from "@/features/pay/addresses/useAddAddress";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { useToast } from "@/shared/components/toast/useToast";

type Props = NativeStackScreenProps<OnboardingScreens, "CheckoutAddress">;

/** Asks a new shopper where their orders go. */
// TODO(checkout): addresses found while typing, and the one that the server knows from earlier purchases.
export function ShippingAddressSignUpScreen({ navigation, route: { params } }: Props) {
  useCheckoutOnboardingHeader({ step: CheckoutStep.ShippingAddress });
  const { progress } = params;
  const [address, setAddress] = useState<AddressValues>({
    country: getCountryCode(),
    phone: progress.status === "pay account created" ? progress.phoneNumber : undefined,
  });
  const [errors, setErrors] = useState<AddressErrors>({});
  const [isSaving, setSaving] = useState(false);
  const country = useAddressCountry(address);
  const { addAddress } = useAddAddress();
  const toast = useToast();
  /** Coming back from the next step must not put the same address into the wallet again. */
  const saved = useRef<string>(undefined);

  const { send } = useActions(() => ({
    change(field: AddressField, value: string) {
      setAddress((last) => ({
        ...last,
        [field]: value,
        ...(field === "country" && { zoneCode: undefined }),
      }));
      setErrors((last) => clearErrors(last, field));
    },

    async proceed() {
      const missing = missingFields(address, country.excluded);
      if (missing.length) {
        const text = t("Checkout.Address.Form.Errors.Required");
        return setErrors(Object.fromEntries(missing.map((field) => [field, text])));
      }
      const shippingAddress = toSend(address, country.excluded);
      const key = JSON.stringify(shippingAddress);
      if (saved.current !== key && !(await send.save(shippingAddress))) return;
      saved.current = key;
      if (navigation.isFocused()) {
        navigation.push("AddPaymentCard", { ...checkoutParamsOf(params), progress, shippingAddress });
      }
    },

    async save(shippingAddress: ReturnType<typeof toSend>) {
      setSaving(true);
      try {
        const { userErrors, payAddress } = await addAddress(shippingAddress);
        const found = userErrors.map(({ field, message }) => [field?.at(-1), message]);
        setErrors(Object.fromEntries(found.filter(([field]) => field)));
        const [general] = found.filter(([field]) => !field);
        if (general || (!payAddress && !found.length)) toast.showError(general?.[1]);
        return !!payAddress && !found.length;
      } catch {
        toast.showErrorWithNetworkCheck();
        return false;
      } finally {
        setSaving(false);
      }
    },
  }));

  return (
    <StepLayout step={CheckoutStep.ShippingAddress}>
      <AddressForm address={address} errors={errors} {...country} onChange={send.change} />
      <Box paddingTop="space-8">
        <Button size="l" text={t("Checkout.Address.Continue")} loading={isSaving} onPress={send.proceed} />
      </Box>
    </StepLayout>
  );
}
