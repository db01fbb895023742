import type { MailingAddressInput } from "@app/schema";
import type { CountryAddressFieldsFragment } from "./countries.generated";

export type AddressField = keyof MailingAddressInput;
export type AddressValues = { [Field in AddressField]?: string };
export type AddressErrors = { [Field in AddressField]?: string };

/** The fields of each form, in their order. */
export const addressFormOrder = {
  /** Finds the place. */
  initial: ["country", "address1"],
  /** Asks for the rest once the whole place is known. */
  short: ["firstName", "lastName", "address2", "company", "phone"],
  full: [
    "firstName",
    "lastName",
    "country",
    "address1",
    "address2",
    "company",
    "phone",
    "city",
    "zoneCode",
    "postalCode",
  ],
} as const satisfies Record<string, readonly AddressField[]>;
export type AddressFormMode = keyof typeof addressFormOrder;

export const isOptional = (field: AddressField) => ["company", "address2", "phone"].includes(field);

const isChoice = (field: AddressField) => field === "country" || field === "zoneCode";

const placeholders = { zoneCode: "{province}", postalCode: "{zip}", city: "{city}" } as const;

/** Those that not every country's addresses have. */
export const dependsOnCountry = (field: AddressField) => field in placeholders;

/** What the country's addresses don't have. Undefined until the country of the address is known. */
export function excludedFields(
  country: CountryAddressFieldsFragment | null | undefined,
  countryCode: string | undefined,
): ReadonlySet<AddressField> | undefined {
  if (!country || country.code !== countryCode) return undefined;
  const { zones, hideZonesFromAddresses, ignoreZones, formatting } = country;
  const excluded = Object.entries(placeholders)
    .filter(([, placeholder]) => !formatting?.edit?.includes(placeholder))
    .map(([field]) => field as AddressField);
  if (hideZonesFromAddresses || ignoreZones || !zones.length) excluded.push("zoneCode");
  return new Set(excluded);
}

/** Before the country is known there is no zone to choose; all else is asked for in most countries. */
const excludedAnywhere: ReadonlySet<AddressField> = new Set(["zoneCode"]);

/** Those that must be filled in and aren't. */
export const missingFields = (address: AddressValues, excluded = excludedAnywhere) =>
  addressFormOrder.full.filter(
    (field) => !isOptional(field) && !excluded.has(field) && !address[field]?.trim(),
  );

/** The smallest form that can complete the address. */
export function addressFormEligibility(
  address: AddressValues,
  excluded?: ReadonlySet<AddressField>,
): AddressFormMode {
  if (!address.country || !address.address1?.trim()) return "initial";
  const missing = missingFields(address, excluded).filter(
    (field) => !(addressFormOrder.short as readonly AddressField[]).includes(field),
  );
  return missing.length ? "full" : "short";
}

/** A form that has grown stays so while the user fills it in. */
export const widerMode = (one: AddressFormMode, other: AddressFormMode) =>
  (["full", "short"] as const).find((mode) => one === mode || other === mode) ?? "initial";

/**
 * Where the focus goes from a field that is done. The search for the street opens only when it is asked for, and on
 * Android so do choices; browsers have the tab key.
 */
export function fieldAfter(field: AddressField, fields: readonly AddressField[], platform: string) {
  const next = fields[fields.indexOf(field) + 1];
  if (next === "address1") return undefined;
  if (platform === "ios") return next;
  return platform === "android" && next && !isChoice(field) && !isChoice(next) ? next : undefined;
}

/** Without the errors that a change of the field has dealt with. */
export function clearErrors(errors: AddressErrors, changed: AddressField): AddressErrors {
  if (changed === "country") return {};
  const left = { ...errors, [changed]: undefined };
  return changed === "zoneCode" ? { ...left, postalCode: undefined } : left;
}

/** A country's prefix without a number. */
const PREFIX_ALONE = /^\+\d{0,4}$/;

/** The address as it is sent: only what the country's addresses have. */
export function toSend(
  address: AddressValues,
  excluded: ReadonlySet<AddressField> = new Set(),
): MailingAddressInput {
  const filled = addressFormOrder.full.flatMap((field) => {
    const text = address[field]?.trim();
    if (!text || excluded.has(field) || (field === "phone" && PREFIX_ALONE.test(text))) return [];
    return [[field, text]];
  });
  return { country: "", ...Object.fromEntries(filled) };
}
