import type { Ref } from "react";
import { useState } from "react";
import type { TextInputInstance } from "react-native";
import { getCountryCode, getEmojiFlag } from "@/analytics/rawEvents/countries";
import { t } from "@/core/i18n/translator";
import { TextField, type TextFieldProps } from "@/shared/components/forms/TextField";
import { useSelectSheet } from "@/shared/components/forms/useSelectSheet";
import { Icon } from "@/shared/components/icons/Icon";
import { Divider } from "@/shared/components/layout/Divider";
import { HIT_SLOP_10 } from "@/shared/components/layout/metrics";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { Touchable } from "@/shared/components/touchable/Touchable";
import type { CountryNamesQuery } from "./countries.generated";
import { phoneCountryOf, shownNumber, wholeNumber } from "./phoneNumber";

type FieldProps = Pick<
  TextFieldProps,
  | "label"
  | "error"
  | "nextFocusableInput"
  | "autoFocus"
  | "backgroundColor"
  | "borderWidth"
  | "hideError"
  | "onSubmitEditing"
  | "textColor"
>;

interface Props extends FieldProps {
  ref?: Ref<TextInputInstance>;
  /** With its country's prefix. */
  number: string | undefined;
  addressCountry: string | undefined;
  countries: CountryNamesQuery["countries"];
  onChange: (number: string) => void;
}

/** A phone number, whose country needn't be the address's. */
export function PhoneField({ ref, number, addressCountry, countries, onChange, ...field }: Props) {
  const [chosen, setChosen] = useState<string>();
  const country = phoneCountryOf({
    number,
    preferred: [chosen, addressCountry, getCountryCode()],
    countries,
  });
  const prefixOf = (code: string | undefined) =>
    countries.find((each) => each.code === code)?.phoneNumberPrefix;
  const prefix = prefixOf(country);
  const shown = shownNumber(number, prefix);

  return (
    <TextField
      {...field}
      ref={ref}
      testID="CheckoutAddressFormTextField"
      value={shown}
      onChangeText={(text) => {
        // From the first digit on the number is of the country that the user sees.
        setChosen(text.startsWith("+") ? undefined : country);
        onChange(wholeNumber(text, prefix));
      }}
      textContentType="telephoneNumber"
      autoComplete="tel"
      keyboardType="phone-pad"
      leadingComponent={
        prefix && !shown.startsWith("+")
          ? {
              align: "text",
              onlyShowWhenFocused: true,
              generate: () => (
                <Text
                  variant="bodyLarge"
                  color={field.textColor}
                  accessibilityLabel={t("Checkout.PhoneNumber.CountryCodeAccessibilityLabel", {
                    countryCode: prefix,
                  })}
                >
                  +{prefix}
                </Text>
              ),
            }
          : undefined
      }
      trailingComponent={
        <FlagSelect
          countries={countries}
          selected={country}
          onSelect={(code) => {
            setChosen(code);
            onChange(wholeNumber(shown.startsWith("+") ? "" : shown, prefixOf(code)));
          }}
        />
      }
    />
  );
}

interface FlagSelectProps {
  countries: Props["countries"];
  selected: string | undefined;
  onSelect: (code: string) => void;
}

function FlagSelect({ countries, selected, onSelect }: FlagSelectProps) {
  const openSheet = useSelectSheet();
  const label = t("Checkout.PhoneNumber.CountryPickerAccessibilityLabel");
  const items = countries.map(({ code, name, phoneNumberPrefix }) => ({
    value: code,
    label: `${getEmojiFlag(code)}  ${name}${phoneNumberPrefix ? ` +${phoneNumberPrefix}` : ""}`,
  }));
  if (!selected || !items.length) return null;
  return (
    <HStack gap="space-12" alignItems="center">
      <Divider vertical variant="list_divider" />
      <Touchable
        testID="FlagSelect"
        accessibilityLabel={[label, countries.find(({ code }) => code === selected)?.name]
          .filter(Boolean)
          .join(", ")}
        hitSlop={HIT_SLOP_10}
        onPress={() => openSheet({ label, items, selectedValue: selected, onSelectValue: onSelect })}
      >
        <HStack gap="space-4" alignItems="center">
          <Text variant="bodyLarge">{getEmojiFlag(selected)}</Text>
          <Icon name="down-chevron" size="s" color="text-secondary" />
        </HStack>
      </Touchable>
    </HStack>
  );
}
