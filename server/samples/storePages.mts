// What the pages of the sample stores show beside their products, and what sets single stores apart.
import { type SampleProduct, type SampleStore, stores } from "./catalogue.mts";

type Colors = { primary: string; coverDominant: string; statusBarStyle: string };
type Special = {
  /** Without any the store has neither colours nor pictures. */
  colors?: Colors | null;
  videoUrl?: string;
  /** It sells only in its own web shop. */
  isReferral?: boolean;
  isIneligible?: boolean;
  shippingWarning?: string;
  /** One announcement of each kind, and every way to reach the store. */
  hasEverything?: boolean;
};

const black = { primary: "#0b090d", coverDominant: "#0b090d", statusBarStyle: "light-content" };
const white = { primary: "#ffffff", coverDominant: "#ffffff", statusBarStyle: "dark-content" };

const specialStores: Record<string, Special> = {
  "Saltgrass Row": { hasEverything: true },
  "Tidepool Sunday": { videoUrl: "/cdn/lookbook-1.mp4" },
  "Wheelwright & Daughters": { shippingWarning: "This store doesn't ship to your address" },
  "Honeyfold Pantry": { colors: white },
  "Cocoa Almanac": { colors: black },
  "Woolgather Supply": { isIneligible: true },
  "Second String Music": { isReferral: true },
  "Good Dog Gladys": { colors: null },
};

export const specialOf = ({ name }: SampleStore): Special => specialStores[name] ?? {};

export type Group = { id: string; title: string; products: SampleProduct[] };

const groups = (store: SampleStore, first: number, found: [title: string, products: SampleProduct[]][]) =>
  found
    .map(([title, products], index): Group => ({ id: `${store.id}${first + index}`, title, products }))
    .filter(({ products }) => products.length > 0);

/** The merchant's own choices, by which the search inside the store can filter too. */
export const collectionsOf = (store: SampleStore): Group[] => {
  const { products } = store;
  return groups(store, 1, [
    ["New in", products.slice(-4)],
    ["Best sellers", products.toSorted((a, b) => b.reviewCount - a.reviewCount).slice(0, 6)],
    ["On sale", products.filter(({ compareAtPrice }) => compareAtPrice)],
    ["Presents for people who have everything", products.filter(({ price }) => Number(price.amount) < 60)],
  ]);
};

/** What a product is: the last word of its name. */
const kindOf = ({ title }: SampleProduct) => title.split(" ").at(-1) ?? title;

export const categoriesOf = (store: SampleStore): Group[] =>
  groups(
    store,
    51,
    [...new Set(store.products.map(kindOf))].map((kind) => [
      kind,
      store.products.filter((product) => kindOf(product) === kind),
    ]),
  );

export const collectionById = (id: string): Group | undefined =>
  stores.flatMap(collectionsOf).find((collection) => collection.id === id);

const DAY = 86_400_000;
const inDays = (days: number) =>
  `${new Date(Date.now() + days * DAY).toISOString().slice(0, 19).replace("T", " ")} UTC`;

/** One of each kind, and a code that is out of date. */
export const offersOf = (store: SampleStore) =>
  specialOf(store).hasEverything
    ? [
        {
          __typename: "AutomaticDiscount",
          id: `automatic-${store.id}`,
          discountClass: "PRODUCT",
          discountType: "PERCENTAGE",
          shortDescription: "10% off orders over $100",
          description: "Taken off by itself when you pay.",
          discountPercentage: 10,
          discountAmount: null,
          minimumRequirementAmount: { amount: "100.00", currencyCode: "USD" },
          minimumRequirementQuantity: null,
          constraints: [{ type: "EXPIRY", text: inDays(12) }],
        },
        {
          __typename: "DiscountOffer",
          id: `offer-${store.id}`,
          discount: {
            code: "THANKYOU",
            description: "$10 off your next order",
            conditions: [
              { type: "MINIMUM_REQUIREMENT", text: "On orders over $50" },
              { type: "SHIPPING", text: "Only within the United States" },
              { type: "LIMITED_USES", text: "Once for each customer" },
              { type: "EXPIRY", text: inDays(60) },
            ],
          },
        },
        ...[
          { code: "WELCOME15", shortDescription: "15% off your first order", expiry: inDays(30) },
          { code: "SPRING", shortDescription: "20% off, which has ended", expiry: inDays(-2) },
        ].map(({ expiry, ...discount }) => ({
          __typename: "CorvaneDiscount",
          id: `${discount.code}-${store.id}`,
          ...discount,
          detailsTitle: discount.shortDescription,
          detailsSubtitle: "Copy the code and enter it at checkout.",
          constraints: [
            { type: "MINIMUM_REQUIREMENT", text: "Orders over $40" },
            { type: "EXPIRY", text: expiry },
          ],
        })),
      ]
    : [];

export function announcementsOf(store: SampleStore) {
  const shipping = {
    title: "Free shipping on orders over $75",
    details: {
      title: "Free shipping",
      body: "We ship orders over $75 for free within the United States. Everything leaves our workshop within two days, wrapped in paper.",
      action: null,
    },
  };
  if (!specialOf(store).hasEverything)
    return Number(store.id) % 3 === 0 ? [{ ...shipping, offer: null }] : [];
  return [
    { ...shipping, offer: null },
    {
      title:
        "Our workshop by the sea is closed from Friday until the storm has passed, so orders take longer",
      details: null,
      offer: null,
    },
    ...offersOf(store).map((offer) => ({ title: "Offer", details: null, offer })),
  ];
}

/** `site` is where the store's own site stands. */
export const contactsOf = (store: SampleStore, site: string) => {
  const { handle } = store;
  const ways: [method: string, methodTarget: string][] = [
    ["email", `hello@${handle}.example`],
    ["phone", "+1 555 0142"],
    ["website", site],
    ["contact_url", `${site}/policies/shipping-policy`],
    ["instagram", handle],
    ["facebook", handle],
    ["twitter", handle],
    ["pinterest", handle],
    ["youtube", handle],
  ];
  return ways
    .slice(0, specialOf(store).hasEverything ? undefined : 2)
    .map(([method, methodTarget]) => ({ id: `${method}-${store.id}`, method, methodTarget }));
};
