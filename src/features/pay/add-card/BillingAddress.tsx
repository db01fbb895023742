import { t } from "@/core/i18n/translator";
import { AddressForm } from "@/features/pay/address-form/AddressForm";
import { SaveButton } from "@/features/pay/address-form/SaveButton";
import { formatAddress } from "@/features/pay/addresses/formatAddress";
import { Select } from "@/shared/components/forms/Select";
import { Text } from "@/shared/components/text/Text";
import { MatchShippingAddressCheckbox } from "./MatchShippingAddressCheckbox";
import type { useAddCardForm } from "./useAddCardForm";

type Props = ReturnType<typeof useAddCardForm>["billing"] & { saveText: string };

const ANOTHER = "another";

/** Where a new card's bills go, and the button that saves both. */
export const BillingAddress = ({
  addressOptions,
  chosenId,
  choose,
  form,
  isSaving,
  save,
  saveText,
}: Props) => (
  <>
    <Text variant="subtitle" accessibilityRole="header" marginTop="space-8">
      {t("Pay.AddPaymentCard.BillingAddressTitle")}
    </Text>
    {addressOptions.length === 1 &&
      addressOptions.map(({ id, address }) => (
        <MatchShippingAddressCheckbox
          key={id}
          shippingAddress={address}
          usingShippingAddress={chosenId === id}
          toggleUsingShippingAddress={(usesIt) => choose(usesIt ? id : ANOTHER)}
        />
      ))}
    {addressOptions.length > 1 && (
      <Select
        label={t("Pay.AddPaymentCard.SavedAddress")}
        items={[
          ...addressOptions.map(({ id, address }) => ({
            value: id,
            label: Object.values(formatAddress(address)).filter(Boolean).join("\n"),
          })),
          { value: ANOTHER, label: t("Pay.AddPaymentCard.AnotherAddress") },
        ]}
        selectedValue={chosenId ?? ANOTHER}
        onSelectValue={choose}
      />
    )}
    {!chosenId && <AddressForm {...form} />}
    <SaveButton title={saveText} loading={isSaving || (!chosenId && form.isLoading)} onPress={save} />
  </>
);
