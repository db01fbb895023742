import { useRef } from "react";
import { Platform } from "react-native";
import { getEmojiFlag } from "@/analytics/rawEvents/countries";
import { t } from "@/core/i18n/translator";
import { FieldButton } from "@/shared/components/forms/FieldButton";
import { useToldFormErrors } from "@/shared/components/forms/FormErrors";
import { Select } from "@/shared/components/forms/Select";
import { screenReaderMode, useScreenReaderStatus } from "@/shared/components/forms/screenReaderStatus";
import { type FocusableInput, TextField, type TextFieldProps } from "@/shared/components/forms/TextField";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";
import {
  type AddressField,
  type AddressFormMode,
  addressFormOrder,
  dependsOnCountry,
  fieldAfter,
  isOptional,
} from "./addressFields";
import { PhoneField } from "./PhoneField";
import type { useAddressForm } from "./useAddressForm";
import { type AddressSearch, useAutoComplete } from "./useAutoComplete";
import { useGetCountries } from "./useGetCountries";

/** Which part of the phone's own addresses fills in each. */
const inputs: Partial<Record<AddressField, Partial<TextFieldProps>>> = {
  firstName: { textContentType: "givenName", autoComplete: "given-name", autoCapitalize: "words" },
  lastName: { textContentType: "familyName", autoComplete: "family-name", autoCapitalize: "words" },
  company: { textContentType: "organizationName", autoComplete: "organization", autoCapitalize: "words" },
  address2: { textContentType: "streetAddressLine2", autoComplete: "address-line2" },
  city: { textContentType: "addressCity", autoComplete: "postal-address-locality", autoCapitalize: "words" },
  postalCode: { textContentType: "postalCode", autoComplete: "postal-code", autoCapitalize: "characters" },
};

type Form = ReturnType<typeof useAddressForm>["form"];

interface Props extends Form {
  mode?: AddressFormMode;
  /** Nothing can be sent to the country. */
  isStreetDisabled?: boolean;
  /** Takes an address from the search, where more than the fields depends on it. */
  onSelectAddress?: AddressSearch["onSelectAddress"];
}

/** The fields of an address, as far as its country has them. `useAddressForm` keeps what is entered. */
export function AddressForm({
  address,
  errors,
  refusals,
  zones,
  excluded,
  isLoading,
  mode = "full",
  isStreetDisabled = false,
  onChange,
  onSelectAddress = onChange,
}: Props) {
  useToldFormErrors(refusals);
  const { data, loading, refetch } = useGetCountries();
  const countries = data?.countries ?? [];
  const searchAddress = useAutoComplete();
  const { allowAutofocus } = screenReaderMode(useScreenReaderStatus());
  const handles = useRef<{ [Field in AddressField]?: FocusableInput | null }>({});

  const fields: readonly AddressField[] = addressFormOrder[mode].filter((field) => !excluded?.has(field));
  const openSearch = () =>
    searchAddress({
      initialText: address.address1 ?? "",
      countryCode: address.country,
      isWholeFormHidden: mode !== "full",
      onSelectAddress,
    });

  return fields.map((field) => {
    const name = t(`Checkout.Address.Form.${field}`);
    const label = isOptional(field) ? t("Checkout.Address.Form.Optional", { label: name }) : name;
    const next = allowAutofocus ? fieldAfter(field, fields, Platform.OS) : undefined;
    const focusNext = () => next && handles.current[next]?.focus();
    const common = {
      label,
      ref: (handle: FocusableInput | null) => {
        handles.current[field] = handle;
      },
    };
    const error = errors[field];

    if (dependsOnCountry(field) && isLoading) return <FieldPlaceholder key={field} />;
    switch (field) {
      case "country":
      case "zoneCode": {
        const isCountry = field === "country";
        if (isCountry && !countries.length) {
          if (loading) return <FieldPlaceholder key={field} />;
          return (
            <FieldButton
              key={field}
              label={label}
              value={address.country}
              errorMessage={error}
              trailingIcon="down-chevron"
              // The query's own error handling tells of a failure.
              onPress={() => void refetch().catch(() => undefined)}
            />
          );
        }
        // Without an answer nobody knows the zones. The server says when it needs one.
        if (!isCountry && !zones.length) return null;
        return (
          <Select
            key={field}
            {...common}
            errorMessage={error}
            testID="CheckoutAddressFormSelect"
            items={(isCountry ? countries : zones).map(({ code, name: place }) => ({
              value: code,
              label: isCountry ? `${getEmojiFlag(code)}  ${place}` : place,
              selectedLabel: isCountry ? `${place}  ${getEmojiFlag(code)}` : place,
            }))}
            selectedValue={address[field]}
            onSelectValue={(value) => {
              onChange({ [field]: value });
              focusNext();
            }}
          />
        );
      }
      case "address1":
        return (
          <FieldButton
            key={field}
            testID="CheckoutAddressFormTextField"
            label={label}
            value={address.address1}
            errorMessage={error}
            leadingIcon="search"
            disabled={isStreetDisabled}
            onPress={openSearch}
          />
        );
      case "phone":
        return (
          <PhoneField
            key={field}
            {...common}
            error={error}
            number={address.phone}
            addressCountry={address.country}
            countries={countries}
            onChange={(phone) => onChange({ phone })}
            nextFocusableInput={next && { focus: focusNext, blur: () => undefined }}
          />
        );
      default:
        return (
          <TextField
            key={field}
            {...common}
            {...inputs[field]}
            testID="CheckoutAddressFormTextField"
            error={error}
            value={address[field] ?? ""}
            onChangeText={(text) => onChange({ [field]: text })}
            nextFocusableInput={next && { focus: focusNext, blur: () => undefined }}
          />
        );
    }
  });
}

const FieldPlaceholder = () => <PlaceholderBox height={58} borderRadius="radius-12" />;
