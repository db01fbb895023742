import type { Answers } from "../schema.mts";

type Layout = { name: string; phoneNumberPrefix: number; edit: string; zones?: Record<string, string> };

const WITH_ZONE = "{firstName}{lastName}_{company}_{address1}_{address2}_{city}{province}{zip}_{phone}";
const WITHOUT_ZONE = "{firstName}{lastName}_{company}_{address1}_{address2}_{zip}{city}_{phone}";

const countries: Record<string, Layout> = {
  AU: {
    name: "Australia",
    phoneNumberPrefix: 61,
    edit: WITH_ZONE,
    zones: { NSW: "New South Wales", QLD: "Queensland", VIC: "Victoria", WA: "Western Australia" },
  },
  CA: {
    name: "Canada",
    phoneNumberPrefix: 1,
    edit: WITH_ZONE,
    zones: { AB: "Alberta", BC: "British Columbia", ON: "Ontario", QC: "Quebec" },
  },
  FR: { name: "France", phoneNumberPrefix: 33, edit: WITHOUT_ZONE },
  DE: { name: "Germany", phoneNumberPrefix: 49, edit: WITHOUT_ZONE },
  // Neither a postal code nor a city.
  HK: {
    name: "Hong Kong SAR",
    phoneNumberPrefix: 852,
    edit: "{firstName}{lastName}_{company}_{address1}_{address2}_{province}_{phone}",
    zones: { HK: "Hong Kong Island", KL: "Kowloon", NT: "New Territories" },
  },
  GB: { name: "United Kingdom", phoneNumberPrefix: 44, edit: WITHOUT_ZONE },
  US: {
    name: "United States",
    phoneNumberPrefix: 1,
    edit: WITH_ZONE,
    zones: { CA: "California", NY: "New York", OR: "Oregon", TX: "Texas", WA: "Washington" },
  },
};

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

const answers: Answers = {
  Query: {
    countries: () => Object.keys(countries).map(answerCountry),
    country: (_, { countryCode }: { countryCode: string }) => answerCountry(countryCode),
  },
};
export default answers;
