// Countries with the layout of their addresses, and a few addresses in each to be found while typing.

type Layout = {
  name: string;
  phoneNumberPrefix: number;
  edit: string;
  zones?: Record<string, string>;
  postalCode?: RegExp;
};

const WITH_ZONE = "{firstName}{lastName}_{company}_{address1}_{address2}_{city}{province}{zip}_{phone}";
const WITHOUT_ZONE = "{firstName}{lastName}_{company}_{address1}_{address2}_{zip}{city}_{phone}";

export const countries: Record<string, Layout> = {
  AU: {
    name: "Australia",
    phoneNumberPrefix: 61,
    edit: WITH_ZONE,
    zones: { NSW: "New South Wales", QLD: "Queensland", VIC: "Victoria", WA: "Western Australia" },
    postalCode: /^\d{4}$/,
  },
  CA: {
    name: "Canada",
    phoneNumberPrefix: 1,
    edit: WITH_ZONE,
    zones: { AB: "Alberta", BC: "British Columbia", ON: "Ontario", QC: "Quebec" },
    postalCode: /^[A-Z]\d[A-Z] ?\d[A-Z]\d$/i,
  },
  FR: { name: "France", phoneNumberPrefix: 33, edit: WITHOUT_ZONE, postalCode: /^\d{5}$/ },
  DE: { name: "Germany", phoneNumberPrefix: 49, edit: WITHOUT_ZONE, postalCode: /^\d{5}$/ },
  // Neither a postal code nor a city.
  HK: {
    name: "Hong Kong SAR",
    phoneNumberPrefix: 852,
    edit: "{firstName}{lastName}_{company}_{address1}_{address2}_{province}_{phone}",
    zones: { HK: "Hong Kong Island", KL: "Kowloon", NT: "New Territories" },
  },
  GB: {
    name: "United Kingdom",
    phoneNumberPrefix: 44,
    edit: WITHOUT_ZONE,
    postalCode: /^[A-Z]{1,2}\d[A-Z\d]? ?\d[A-Z]{2}$/i,
  },
  US: {
    name: "United States",
    phoneNumberPrefix: 1,
    edit: WITH_ZONE,
    zones: { CA: "California", NY: "New York", OR: "Oregon", TX: "Texas", WA: "Washington" },
    postalCode: /^\d{5}(-\d{4})?$/,
  },
};

export type FoundAddress = {
  country: string;
  address1: string;
  city: string | null;
  provinceCode: string | null;
  zip: string | null;
  company?: string;
};

const place = (
  country: string,
  city: string | null,
  provinceCode: string | null,
  streets: Record<string, string | null>,
): FoundAddress[] =>
  Object.entries(streets).map(([address1, zip]) => ({ country, address1, city, provinceCode, zip }));

export const addresses: FoundAddress[] = [
  ...place("US", "Portland", "OR", {
    "12 Alder Lane": "97205",
    "140 Alder Street": "97204",
    "48 Larch Street": "97205",
    "905 Larkspur Avenue": "97210",
  }),
  ...place("US", "Seattle", "WA", { "77 Alderbrook Place": "98101", "310 Harbor View": "98104" }),
  ...place("US", "New York", "NY", { "200 Mercer Walk": "10012" }),
  {
    country: "US",
    address1: "1 Foundry Yard",
    city: "Austin",
    provinceCode: "TX",
    zip: "78702",
    company: "Foundry Studios",
  },
  ...place("CA", "Ottawa", "ON", { "1210 Old Mill Road": "K1A 0A1", "8 Alder Crescent": "K1N 5T5" }),
  ...place("CA", "Montreal", "QC", { "55 Rue des Tilleuls": "H2X 1Y4" }),
  ...place("GB", "London", null, { "14 Alder Mews": "N1 9GU", "3 Lantern Court": "SE1 2TF" }),
  ...place("GB", "Leeds", null, { "61 Mill Lane": "LS1 4AP" }),
  ...place("HK", null, "KL", { "18 Alder Path": null }),
  ...place("HK", null, "HK", { "26 Harbour Steps": null }),
  ...place("AU", "Sydney", "NSW", { "9 Wattle Parade": "2000" }),
  ...place("DE", "Berlin", null, { "Lindenweg 4": "10115" }),
  ...place("FR", "Lyon", null, { "21 Rue des Aulnes": "69002" }),
];
