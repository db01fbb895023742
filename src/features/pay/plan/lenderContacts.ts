import { KNOWN_HOSTS } from "@/core/endpoints";

const site = `https://${KNOWN_HOSTS.lender}`;

/** As it is dialled in the country. */
const AFFIRM_CONTACT_NUMBER = {
  US: process.env.EXPO_PUBLIC_LENDER_PHONE_US ?? "(800) 555-0142",
  CA: process.env.EXPO_PUBLIC_LENDER_PHONE_CA ?? "1-800-555-0143",
  GB: process.env.EXPO_PUBLIC_LENDER_PHONE_GB ?? "0808 157 0144",
};
const AFFIRM_HELP_CENTER_URL = {
  US: `${site}/help/us/tovo-pay`,
  CA: `${site}/help/ca/tovo-pay`,
  GB: `${site}/help/gb/tovo-pay`,
};
const AFFIRM_LOGIN_URL = {
  US: `${site}/us/sign-in`,
  CA: `${site}/ca/sign-in`,
  GB: `${site}/gb/sign-in`,
};

type Table = typeof AFFIRM_CONTACT_NUMBER;

/** The lender looks after all other countries from the United States. */
const entryFor = (table: Table) => (country?: string | null) =>
  country && Object.hasOwn(table, country) ? table[country as keyof Table] : table.US;

export const getAffirmContactNumber = entryFor(AFFIRM_CONTACT_NUMBER);
export const getAffirmHelpCenterLink = entryFor(AFFIRM_HELP_CENTER_URL);
export const getAffirmLoginUrl = entryFor(AFFIRM_LOGIN_URL);
