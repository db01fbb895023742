import { countries } from "../samples/addresses.mts";
import type { Answers } from "../schema.mts";

const answers: Answers = {
  Image: {
    /** Phones reach this server under another address than this machine does. */
    url: ({ url }, _, { origin }) => (url?.startsWith("/") ? origin + url : url),
  },
  MailingAddress: {
    formatted: ({ formatted, ...address }) => formatted ?? linesOf(address),
    zone: ({ zone, zoneCode, country }) => zone ?? countries[country]?.zones?.[zoneCode] ?? null,
  },
};
export default answers;

const linesOf = ({
  firstName,
  lastName,
  company,
  address1,
  address2,
  city,
  zoneCode,
  postalCode,
  country,
}: Record<string, string | null | undefined>) =>
  [
    [firstName, lastName].filter(Boolean).join(" "),
    company,
    address1,
    address2,
    [city, zoneCode, postalCode].filter(Boolean).join(" "),
    country,
  ].filter(Boolean);
