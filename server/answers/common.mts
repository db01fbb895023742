import type { Answers } from "../schema.mts";

const answers: Answers = {
  Image: {
    /** Phones reach this server under another address than this machine does. */
    url: ({ url }, _, { origin }) => (url?.startsWith("/") ? origin + url : url),
  },
  MailingAddress: {
    formatted: ({ firstName, lastName, company, address1, address2, city, zoneCode, postalCode, country }) =>
      [
        [firstName, lastName].filter(Boolean).join(" "),
        company,
        address1,
        address2,
        [city, zoneCode, postalCode].filter(Boolean).join(" "),
        country,
      ].filter(Boolean),
  },
};
export default answers;
