import { SupportedLocale } from "@app/schema";
import { t } from "@/core/i18n/translator";
import { useQuery } from "@/network/hooks/useQuery";
import { Select } from "@/shared/components/forms/Select";
import { TextField, type TextFieldProps } from "@/shared/components/forms/TextField";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";
import {
  type AddressErrors,
  type AddressField,
  type AddressValues,
  addressFormOrder,
  excludedFields,
  isOptional,
} from "./addressFields";
import { CountryAddressFieldsDocument, CountryNamesDocument } from "./countries.generated";

const locale = SupportedLocale.EN;

/** How each is typed, and which part of the phone's own addresses fills it in. */
const inputs: Partial<Record<AddressField, Partial<TextFieldProps>>> = {
  firstName: { textContentType: "givenName", autoComplete: "given-name" },
  lastName: { textContentType: "familyName", autoComplete: "family-name" },
  company: { textContentType: "organizationName", autoComplete: "organization" },
  address1: { textContentType: "streetAddressLine1", autoComplete: "address-line1" },
  address2: { textContentType: "streetAddressLine2", autoComplete: "address-line2" },
  city: { textContentType: "addressCity", autoComplete: "postal-address-locality" },
  postalCode: { textContentType: "postalCode", autoComplete: "postal-code" },
  phone: { textContentType: "telephoneNumber", autoComplete: "tel", keyboardType: "phone-pad" },
};

/** What the form needs to know of the address's country. */
export function useAddressCountry(address: AddressValues) {
  const { data } = useQuery(CountryAddressFieldsDocument, {
    variables: { countryCode: address.country ?? "", locale },
    skip: !address.country,
  });
  const country = data?.country;
  return { zones: country?.zones ?? [], excluded: excludedFields(address, country) };
}

interface Props extends ReturnType<typeof useAddressCountry> {
  address: AddressValues;
  errors: AddressErrors;
  onChange: (field: AddressField, value: string) => void;
}

/** The fields of an address, as far as its country has them. The owner keeps what is entered. */
export function AddressForm({ address, errors, zones, excluded, onChange }: Props) {
  const { data } = useQuery(CountryNamesDocument, { variables: { locale } });
  return addressFormOrder.map((field) => {
    const label = isOptional(field)
      ? t("Checkout.Address.Form.Optional", { label: t(`Checkout.Address.Form.${field}`) })
      : t(`Checkout.Address.Form.${field}`);
    const common = { label, error: errors[field] };
    if (field === "country" || field === "zoneCode") {
      if (field === "zoneCode" && excluded?.has(field)) return null;
      if (field === "zoneCode" && !excluded) return <FieldPlaceholder key={field} />;
      return (
        <Select
          key={field}
          label={label}
          errorMessage={errors[field]}
          items={(field === "country" ? (data?.countries ?? []) : zones).map(({ code, name }) => ({
            value: code,
            label: name,
          }))}
          selectedValue={address[field]}
          onSelectValue={(value) => onChange(field, value)}
        />
      );
    }
    if (excluded?.has(field)) return null;
    return (
      <TextField
        key={field}
        {...common}
        {...inputs[field]}
        value={address[field] ?? ""}
        onChangeText={(text) => onChange(field, text)}
      />
    );
  });
}

const FieldPlaceholder = () => <PlaceholderBox height={58} borderRadius="radius-12" />;
