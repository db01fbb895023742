import type { MailingAddressInput } from "@app/schema";

/** Any selection of a mailing address. */
export type PostalAddress = { [Field in keyof MailingAddressInput]?: string | null };

const join = (separator: string, ...parts: (string | null | undefined)[]) =>
  parts.filter(Boolean).join(separator);

const street = ({ address1, address2 }: PostalAddress) => join(" ", address1, address2);

export const formatAddress = (address: PostalAddress) => ({
  addressLine1: street(address),
  addressLine2: join(", ", address.city, address.zoneCode, address.postalCode, address.country),
});

export const formatSimpleAddress = (address: PostalAddress) => ({
  addressLine1: street(address),
  addressLine2: join(", ", address.city, address.zoneCode, address.country),
});

export const formatSimpleAddressWithoutCountry = (address: PostalAddress) => ({
  addressLine1: street(address),
  addressLine2: join(", ", address.city, address.zoneCode),
});

export const formatSelectedAddressLabel = ({ city, postalCode }: PostalAddress) =>
  join(", ", city, postalCode);

/** The address as carts and the wallet take it. Without a country it is none. */
export function mapAddressToAddressInput(address: PostalAddress): MailingAddressInput | undefined {
  const { address1, address2, city, company, country, firstName, lastName, phone, postalCode, zoneCode } =
    address;
  if (!country) return undefined;
  return { address1, address2, city, company, country, firstName, lastName, phone, postalCode, zoneCode };
}
