import { walletOf } from "../payWallet.mts";
import { addresses, countries, type FoundAddress } from "../samples/addresses.mts";
import type { Answers } from "../schema.mts";

const answerCountry = (code: string) => {
  const country = countries[code];
  return country
    ? {
        ...country,
        code,
        zones: Object.entries(country.zones ?? {}).map(([zone, name]) => ({ code: zone, name })),
        hideZonesFromAddresses: false,
        ignoreZones: false,
        formatting: { edit: country.edit },
      }
    : null;
};

const inOneLine = ({ company, address1, city, provinceCode, zip }: FoundAddress) =>
  [company, address1, city, [provinceCode, zip].filter(Boolean).join(" ")].filter(Boolean).join(", ");

const answers: Answers = {
  Query: {
    countries: () => Object.keys(countries).map(answerCountry),
    country: (_, { countryCode }: { countryCode: string }) => answerCountry(countryCode),
    addressPredictions(_, { searchText, countryCode }: { searchText: string; countryCode: string | null }) {
      const words = searchText.toLowerCase().split(/[\s,]+/);
      return addresses.flatMap((address, index) => {
        const description = inOneLine(address);
        const known = description.toLowerCase().split(/[\s,]+/);
        const isFound =
          (!countryCode || address.country === countryCode) &&
          words.every((word) => known.some((each) => each.startsWith(word)));
        return isFound ? [{ addressId: `address-${index}`, description }] : [];
      });
    },
    predictedAddress(_, { addressId }: { addressId: string }) {
      const found = addresses[Number(addressId.replace("address-", ""))];
      return found ? { ...nowhere, ...found } : null;
    },
    /** Whose phone number is known from a store, and who has no address yet. */
    suggestedShippingAddress: (_, __, { user }) => {
      const { phone, addresses: own } = walletOf(user);
      return own.length || phone?.replace(/\D/g, "") !== earlier.phone.replace(/\D/g, "") ? null : earlier;
    },
  },
};
export default answers;

/** What an address lacks is null, and no sample. */
const nowhere = { address2: null, company: null };

const earlier = {
  firstName: "Maya",
  lastName: "Lindqvist",
  address1: "48 Larch Street",
  address2: "Apartment 5",
  city: "Portland",
  zone: "Oregon",
  zoneCode: "OR",
  postalCode: "97205",
  company: null,
  country: "US",
  phone: "+1 503 555 0142",
};
