import type { MailingAddressInput } from "@app/schema";
import type { NativeStackScreenProps } from "@react-navigation/native-stack";
import { useRef, useState } from "react";
import { getCountryCode } from "@/analytics/rawEvents/countries";
import { bugsnag } from "@/core/crash/bugsnag";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { useOneAtATime } from "@/core/state/useOneAtATime";
import { AddressPreview, SuggestedAddressPreview } from "@/features/checkout/address-search/AddressPreview";
import {
  CheckoutStep,
  checkoutParamsOf,
  type OnboardingScreens,
} from "@/features/checkout/onboarding/checkoutSteps";
import { StepLayout } from "@/features/checkout/onboarding/StepLayout";
import { useCheckoutOnboardingHeader } from "@/features/checkout/onboarding/useCheckoutOnboardingHeader";
import { useCheckoutStore } from "@/features/checkout/store/useCheckoutStore";
import { AddressForm } from "@/features/pay/address-form/AddressForm";
import {
  type AddressFormMode,
  type AddressValues,
  addressFormEligibility,
  addressFormOrder,
  widerMode,
} from "@/features/pay/address-form/addressFields";
import { SaveButton } from "@/features/pay/address-form/SaveButton";
import { useAddressForm } from "@/features/pay/address-form/useAddressForm";
import type { ScrollableLayoutHandle } from "@/navigation/chrome/ScrollableLayout";
import { useQuery } from "@/network/hooks/useQuery";
import { useToast } from "@/shared/components/toast/useToast";
import { SuggestedShippingAddressDocument } from "./shipping.generated";
import { useSubmitShipping } from "./useSubmitShipping";

type Props = NativeStackScreenProps<OnboardingScreens, "CheckoutAddress">;

/** Asks a new shopper where their orders go. The form begins small, and grows only as far as the address needs. */
export function ShippingAddressSignUpScreen({ navigation, route: { params } }: Props) {
  const { brokerId, rezeName, progress } = params;
  const [mode, setMode] = useState<AddressFormMode>("initial");
  const layout = useRef<ScrollableLayoutHandle>(null);
  useCheckoutOnboardingHeader({
    step: CheckoutStep.ShippingAddress,
    onLeftPress: (exit) => (mode === "initial" ? exit() : send.open("initial")),
  });
  const { form, change, check, refuse } = useAddressForm({
    country: getCountryCode(),
    phone: progress.status === "pay account created" ? progress.phoneNumber : undefined,
  });
  const { address, errors, excluded } = form;
  const submit = useSubmitShipping(progress);
  const { showError, showErrorWithNetworkCheck } = useToast();
  const { isBusy, run } = useOneAtATime();

  const { supportedCountries, ...store } = useCheckoutStore(brokerId);
  const storeName = rezeName ?? store.name ?? t("Checkout.AddACard.ThisStore");
  const isSupported = (country = "") => !supportedCountries.length || supportedCountries.includes(country);
  const isStreetDisabled = !isSupported(address.country);
  const notShippedTo = t("Checkout.Address.NotShippedTo", { store: storeName });

  const { send } = useActions(() => ({
    /** What stands there then is read from its top. Errors come into view by themselves. */
    open(next: AddressFormMode) {
      if (next !== mode) layout.current?.scrollTo({ y: 0, animated: false });
      setMode(next);
    },

    /** The form grows to what the address still lacks. */
    take(found: AddressValues, isByHand: boolean) {
      change(found);
      const whole = { ...address, ...found };
      const known = whole.country === address.country ? excluded : undefined;
      send.open(widerMode(mode, isByHand ? "full" : addressFormEligibility(whole, known)));
    },

    changeField(part: AddressValues) {
      // The small form shows no more of the place than its street, and that is in the former country.
      const isMoved = mode === "initial" && part.country && part.country !== address.country;
      const nowhere = { address1: undefined, address2: undefined, city: undefined, postalCode: undefined };
      change(isMoved ? { ...nowhere, ...part } : part);
    },

    async proceed() {
      if (isStreetDisabled) {
        if (mode === "short") setMode("full");
        return refuse({ country: notShippedTo });
      }
      if (mode === "initial")
        return address.address1 ? send.take({}, false) : refuse({ address1: "required" });
      const shippingAddress = check();
      if (!shippingAddress) return setMode(widerMode(mode, addressFormEligibility(address, excluded)));
      await run(() => send.save(shippingAddress));
    },

    async save(shippingAddress: MailingAddressInput) {
      try {
        const userErrors = await submit(shippingAddress);
        if (userErrors.length) return send.showErrors(userErrors);
        if (navigation.isFocused()) {
          navigation.push("AddPaymentCard", { ...checkoutParamsOf(params), progress, shippingAddress });
        }
      } catch (error) {
        bugsnag.warn(error);
        showErrorWithNetworkCheck();
      }
    },

    showErrors(userErrors: Awaited<ReturnType<typeof submit>>) {
      const messages = userErrors.map(({ field, message }) => [field?.at(-1), message]);
      if (refuse(Object.fromEntries(messages))) setMode("full");
      else showError(userErrors[0]?.message ?? undefined);
    },
  }));

  return (
    <StepLayout
      ref={layout}
      step={CheckoutStep.ShippingAddress}
      footer={
        <SaveButton
          title={t("Checkout.Address.Continue")}
          loading={isBusy || (mode !== "initial" && form.isLoading)}
          onPress={send.proceed}
        />
      }
    >
      {mode === "short" && (
        <AddressPreview address={address} buttonStyle="edit" onPress={() => send.open("full")} />
      )}
      <AddressForm
        {...form}
        errors={isStreetDisabled ? { ...errors, country: notShippedTo } : errors}
        mode={mode}
        isStreetDisabled={isStreetDisabled}
        onChange={send.changeField}
        onSelectAddress={send.take}
      />
      {mode === "initial" && (
        <SuggestedAddress
          isSupported={isSupported}
          onSelect={(found) => send.take({ ...found, ...enteredByHand(address) }, false)}
        />
      )}
    </StepLayout>
  );
}

interface SuggestedAddressProps {
  isSupported: (country: string | undefined) => boolean;
  onSelect: (address: AddressValues) => void;
}

/** What the server knows from earlier purchases. */
function SuggestedAddress({ isSupported, onSelect }: SuggestedAddressProps) {
  const { data } = useQuery(SuggestedShippingAddressDocument, {
    // It changes with the phone number that was confirmed.
    fetchPolicy: "cache-and-network",
    // The address can be entered without.
    useDefaultErrorHandling: false,
  });
  const known = data?.suggestedShippingAddress;
  if (!known?.address1 || !known.country || !isSupported(known.country)) return null;
  // What it lacks leaves the form too: the apartment of another address.
  const found: AddressValues = Object.fromEntries(
    addressFormOrder.full.map((field) => [field, known[field] || undefined]),
  );
  return <SuggestedAddressPreview address={known} onPress={() => onSelect(found)} />;
}

/** What no place tells, and the user has entered. */
const enteredByHand = ({ firstName, lastName, company, phone }: AddressValues): AddressValues =>
  Object.fromEntries(Object.entries({ firstName, lastName, company, phone }).filter(([, text]) => text));
