import { useNavigation } from "@react-navigation/native";
import { useRef, useState } from "react";
import { getCountryCode } from "@/analytics/rawEvents/countries";
import { bugsnag } from "@/core/crash/bugsnag";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { AddressForm } from "@/features/checkout/address/AddressForm";
import { useAddressForm } from "@/features/checkout/address/useAddressForm";
import { ScrollableLayout } from "@/navigation/chrome/ScrollableLayout";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { KeyboardAvoidingView } from "@/shared/components/keyboard/KeyboardAvoidingView";
import { HEADER_HEIGHT_WITH_STATUSBAR } from "@/shared/components/layout/metrics";
import { Spacing } from "@/shared/components/theme/sizes";
import { useToast } from "@/shared/components/toast/useToast";
import { useUserPayAddresses } from "./payAddresses";
import { useIdempotentAddAddress } from "./useIdempotentAddAddress";

/** Puts one more address into the wallet. */
export function AddShippingAddressScreen() {
  const navigation = useNavigation();
  const known = useUserPayAddresses().preferredAddress?.address;
  const { form, check, refuse } = useAddressForm({
    country: getCountryCode(),
    firstName: known?.firstName ?? undefined,
    lastName: known?.lastName ?? undefined,
  });
  const addAddress = useIdempotentAddAddress();
  const { showFeedback, showError, showErrorWithNetworkCheck } = useToast();
  const [isSaving, setSaving] = useState(false);
  const isRunning = useRef(false);

  const save = async () => {
    const address = check();
    if (!address || isRunning.current) return;
    isRunning.current = true;
    setSaving(true);
    try {
      const { payAddress, userErrors } = await addAddress(address);
      if (userErrors.length || !payAddress) {
        const messages = userErrors.map(({ field, message }) => [field?.at(-1), message]);
        if (!refuse(Object.fromEntries(messages))) showError(userErrors[0]?.message ?? undefined);
        return;
      }
      showFeedback(t("BuyerAddress.Add.Added"));
      if (navigation.isFocused()) navigation.goBack();
    } catch (error) {
      bugsnag.warn(error);
      showErrorWithNetworkCheck();
    } finally {
      isRunning.current = false;
      setSaving(false);
    }
  };

  return (
    <KeyboardAvoidingView offset={HEADER_HEIGHT_WITH_STATUSBAR}>
      <ScrollableLayout
        screenName={PageType.AccountSettings}
        headerOptions={{ title: t("BuyerAddress.Add.Title") }}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ paddingTop: Spacing["space-16"], gap: Spacing["space-16"] }}
      >
        <AddressForm {...form} />
        <Box paddingTop="space-8">
          <Button size="l" text={t("BuyerAddress.Add.Save")} loading={isSaving} onPress={save} />
        </Box>
      </ScrollableLayout>
    </KeyboardAvoidingView>
  );
}
