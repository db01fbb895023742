import type { MailingAddressInput } from "@app/schema";
import type { CountryAddressFieldsFragment } from "./countries.generated";

export type AddressField = keyof MailingAddressInput;
export type AddressValues = { [Field in AddressField]?: string };
export type AddressErrors = { [Field in AddressField]?: string };

/** In the order of the form. */
export const addressFormOrder: readonly AddressField[] = [
  "firstName",
  "lastName",
  "country",
  "address1",
  "address2",
  "company",
  "city",
  "zoneCode",
  "postalCode",
  "phone",
];

export const isOptional = (field: AddressField) => ["company", "address2", "phone"].includes(field);

const placeholders = { zoneCode: "{province}", postalCode: "{zip}", city: "{city}" } as const;

/** What the country's addresses don't have. Undefined until the country of the address is known. */
export function excludedFields(
  address: AddressValues,
  country: CountryAddressFieldsFragment | null | undefined,
): ReadonlySet<AddressField> | undefined {
  if (!country || country.code !== address.country) return undefined;
  const { zones, hideZonesFromAddresses, ignoreZones, formatting } = country;
  const excluded = Object.entries(placeholders)
    .filter(([, placeholder]) => !formatting?.edit?.includes(placeholder))
    .map(([field]) => field as AddressField);
  if (hideZonesFromAddresses || ignoreZones || !zones.length) excluded.push("zoneCode");
  return new Set(excluded);
}

/** Those that must be filled in and aren't. The server judges the zone, which not every address needs. */
export const missingFields = (address: AddressValues, excluded: ReadonlySet<AddressField> = new Set()) =>
  addressFormOrder.filter(
    (field) => !isOptional(field) && field !== "zoneCode" && !excluded.has(field) && !address[field]?.trim(),
  );

/** Without the errors that a change of the field has dealt with. */
export function clearErrors(errors: AddressErrors, changed: AddressField): AddressErrors {
  if (changed === "country") return {};
  const left = { ...errors, [changed]: undefined };
  return changed === "zoneCode" ? { ...left, postalCode: undefined } : left;
}

/** The address as it is sent: only what the country's addresses have. */
export function toSend(
  address: AddressValues,
  excluded: ReadonlySet<AddressField> = new Set(),
): MailingAddressInput {
  const filled = addressFormOrder.flatMap((field) => {
    const text = address[field]?.trim();
    return text && !excluded.has(field) ? [[field, text]] : [];
  });
  return { country: "", ...Object.fromEntries(filled) };
}
