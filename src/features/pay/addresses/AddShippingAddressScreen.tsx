import type { MailingAddressInput } from "@app/schema";
import type { NativeStackScreenProps } from "@react-navigation/native-stack";
import { getCountryCode } from "@/analytics/rawEvents/countries";
import { bugsnag } from "@/core/crash/bugsnag";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { useOneAtATime } from "@/core/state/useOneAtATime";
import { AddressForm } from "@/features/pay/address-form/AddressForm";
import { SaveButton } from "@/features/pay/address-form/SaveButton";
import { useAddressForm } from "@/features/pay/address-form/useAddressForm";
import type { PayScreens } from "@/features/pay/sign-up/payScreens";
import { WalletFormLayout } from "@/features/pay/WalletFormLayout";
import { Box } from "@/shared/components/box/Box";
import { Text } from "@/shared/components/text/Text";
import { useToast } from "@/shared/components/toast/useToast";
import { useUserPayAddresses } from "./payAddresses";
import { useIdempotentAddAddress } from "./useIdempotentAddAddress";

type Props = NativeStackScreenProps<PayScreens, "SignupAddShippingAddress">;

/** Puts one more address into the wallet. The first one makes the wallet's account, and in the sign-up leads on. */
export function AddShippingAddressScreen({ navigation, route: { params } }: Props) {
  const isSignup = params?.source === "SIGNUP";
  const known = useUserPayAddresses().preferredAddress?.address;
  const { form, check, refuse } = useAddressForm({
    country: getCountryCode(),
    firstName: known?.firstName ?? undefined,
    lastName: known?.lastName ?? undefined,
  });
  const addAddress = useIdempotentAddAddress();
  const { showFeedback, showError, showErrorWithNetworkCheck } = useToast();
  const { isBusy, run } = useOneAtATime();

  const add = async (address: MailingAddressInput) => {
    try {
      const { payAddress, userErrors } = await addAddress(address);
      if (userErrors.length || !payAddress) {
        const messages = userErrors.map(({ field, message }) => [field?.at(-1), message]);
        if (!refuse(Object.fromEntries(messages))) showError(userErrors[0]?.message ?? undefined);
        return;
      }
      if (!isSignup) showFeedback(t("BuyerAddress.Add.Added"));
      if (!navigation.isFocused()) return;
      if (isSignup) navigation.replace("PayAddPaymentCard", { fromSignup: true });
      else navigation.goBack();
    } catch (error) {
      bugsnag.warn(error);
      showErrorWithNetworkCheck();
    }
  };
  const save = () => {
    const address = check();
    if (address) void run(() => add(address));
  };

  return (
    <WalletFormLayout
      screenName={PageType.AccountSettings}
      title={t("BuyerAddress.Add.Title")}
      onClose={isSignup ? () => navigation.getParent()?.goBack() : undefined}
    >
      {isSignup && (
        <Box gap="space-8">
          <Text variant="subtitle" accessibilityRole="header">
            {t("BuyerAddress.Add.StepOneOfTwo")}
          </Text>
          <Text variant="bodyLarge" color="text-secondary">
            {t("BuyerAddress.Add.SignupHelp")}
          </Text>
        </Box>
      )}
      <AddressForm {...form} />
      <SaveButton
        title={t(isSignup ? "BuyerAddress.Add.Continue" : "BuyerAddress.Add.Save")}
        loading={isBusy || form.isLoading}
        onPress={save}
      />
    </WalletFormLayout>
  );
}
