import { type MailingAddressInput, SupportedLocale } from "@app/schema";
import { useState } from "react";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { useQuery } from "@/network/hooks/useQuery";
import {
  type AddressErrors,
  type AddressField,
  type AddressValues,
  addressFormOrder,
  clearErrors,
  excludedFields,
  missingFields,
  toSend,
} from "./addressFields";
import { CountryAddressFieldsDocument } from "./countries.generated";

/** What a form needs to know of the address's country. */
function useAddressCountry(countryCode = "") {
  const { data, loading, refetch } = useQuery(CountryAddressFieldsDocument, {
    variables: { countryCode, locale: SupportedLocale.EN },
    fetchPolicy: "cache-and-network",
    skip: !countryCode,
  });
  const excluded = excludedFields(data?.country, countryCode);
  return {
    country: { zones: data?.country?.zones ?? [], excluded, isLoading: loading && !excluded },
    // The query's own error handling tells of a failure.
    refetchCountry: () => void refetch().catch(() => undefined),
  };
}

const texts: { [code: string]: string | undefined } = {
  required: "Checkout.Address.Form.Errors.Required",
  blank: "Checkout.Address.Form.Errors.Required",
  invalid: "Checkout.Address.Form.Errors.Invalid",
};

/** An address that the user enters, for `AddressForm` to show, with what is wrong with it. */
export function useAddressForm(initial: AddressValues) {
  const [address, setAddress] = useState(initial);
  const [errors, setErrors] = useState<AddressErrors>({});
  const [refusals, setRefusals] = useState(0);
  const { country, refetchCountry } = useAddressCountry(address.country);

  const showErrors = (found: AddressErrors) => {
    setErrors(found);
    if (Object.keys(found).length) setRefusals((last) => last + 1);
  };

  const { send } = useActions(() => ({
    change(part: AddressValues) {
      setAddress((last) => {
        const isMoved = part.country !== undefined && part.country !== last.country;
        return { ...last, ...(isMoved && { zoneCode: undefined }), ...part };
      });
      setErrors((last) => (Object.keys(part) as AddressField[]).reduce(clearErrors, last));
    },

    /** The address as it is sent. Undefined while something is missing; the form then says so. */
    check(): MailingAddressInput | undefined {
      // Without its answer the form may lack a field that the server asks for.
      if (address.country && !country.excluded && !country.isLoading) refetchCountry();
      const missing = missingFields(address, country.excluded);
      if (!missing.length) return toSend(address, country.excluded);
      showErrors(
        Object.fromEntries(missing.map((field) => [field, t("Checkout.Address.Form.Errors.Required")])),
      );
      return undefined;
    },

    /** Shows what the server has against the address, by field. False when the form has no place for any of it. */
    refuse(messages: { [field: string]: unknown }) {
      const found = addressFormOrder.full.flatMap((field) => {
        const message = messages[field];
        if (typeof message !== "string" || country.excluded?.has(field)) return [];
        const text = texts[message];
        return [[field, text ? t(text) : message]];
      });
      showErrors(Object.fromEntries(found));
      return found.length > 0;
    },
  }));
  return { ...send, form: { address, errors, refusals, ...country, onChange: send.change } };
}
