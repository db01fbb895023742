import type { MailingAddressInput } from "@app/schema";

/** Any selection of a mailing address. */
export type PostalAddress = { [Field in keyof MailingAddressInput]?: string | null };

/** The address as a cart takes it. Without a country it is none. */
export function mapAddressToAddressInput(address: PostalAddress): MailingAddressInput | undefined {
  const { address1, address2, city, company, country, firstName, lastName, phone, postalCode, zoneCode } =
    address;
  if (!country) return undefined;
  return { address1, address2, city, company, country, firstName, lastName, phone, postalCode, zoneCode };
}
