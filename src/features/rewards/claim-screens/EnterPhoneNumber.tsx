import { getCountryCode } from "@/analytics/rawEvents/countries";
import { t } from "@/core/i18n/translator";
import { PhoneField } from "@/features/pay/address-form/PhoneField";
import { useGetCountries } from "@/features/pay/address-form/useGetCountries";
import type { ColorToken } from "@/shared/components/theme/theme";
import { ElementError } from "./ElementError";

export interface EnterPhoneNumberProps {
  color: ColorToken;
  phoneError: string | undefined;
  setPhoneError: (error: string | undefined) => void;
  phoneNumber: string;
  setPhoneNumber: (phoneNumber: string) => void;
  onButtonPress: () => void;
}

export function EnterPhoneNumber({
  color,
  phoneError,
  setPhoneError,
  phoneNumber,
  setPhoneNumber,
  onButtonPress,
}: EnterPhoneNumberProps) {
  const { data } = useGetCountries();
  return (
    <>
      <PhoneField
        label={t("Checkout.PhoneNumber.Label")}
        number={phoneNumber}
        addressCountry={getCountryCode()}
        countries={data?.countries ?? []}
        onChange={(number) => {
          setPhoneNumber(number);
          setPhoneError(undefined);
        }}
        onSubmitEditing={onButtonPress}
        error={phoneError}
        hideError
        autoFocus
        textColor="text-fixed-dark"
        backgroundColor="bg-fill-fixed-light"
      />
      <ElementError color={color}>{phoneError}</ElementError>
    </>
  );
}
