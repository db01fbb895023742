// The feeds of other screens.
import { productById, type SampleProduct, storeById, stores } from "../catalogue.mts";
import { incentiveOf } from "../incentives.mts";
import type { Category } from "../kinds.mts";
import { picture } from "../pictures.mts";
import { connectCard, type Shopper } from "./home.mts";
import { miniCards } from "./minis.mts";
import {
  aboutStore,
  detailsCard,
  emptyCard,
  grid,
  header,
  incentiveFooter,
  label,
  lineItemCard,
  link,
  linkFooter,
  productCard,
  type SampleSection,
  shelf,
  single,
  storeCard,
  storeHeader,
  trackerCard,
} from "./parts.mts";

export type FeedArguments = { [name: string]: unknown };

/** What goes with a product, under its page: from its own store alone where the shopper looks around in that. */
export function productSections(
  { products }: Shopper,
  { product_id, recommendation_context }: FeedArguments,
): SampleSection[] {
  const product = productById(String(product_id)) ?? (products("any", 1)[0] as SampleProduct);
  const { store, category } = product;
  const seed = `with ${product.id}`;
  const others = store.products.filter(({ id }) => id !== product.id);
  const ofStore = shelf(
    `more_${product.id}`,
    others.map((entry) => productCard(entry)),
    {
      header: header(`More from ${store.name}`, { primaryAction: link("See all", `store/${store.id}`) }),
      itemsInView: 2,
    },
  );
  if (recommendation_context === "SINGLE_BROKER") return [ofStore];
  return [
    ofStore,
    single(`pair_${product.id}`, products(`${seed} pair`, 1).map(detailsCard), {
      header: header("Goes well with it"),
      size: "L",
    }),
    grid(
      `similar_${product.id}`,
      products(seed, 12, [category]).map((entry) => productCard(entry)),
      {
        header: header("You might also like"),
        options: ["EXPANDABLE"],
        itemsPerRow: 2,
      },
    ),
  ];
}

/** What a store's page goes on with, under what the store itself shows. */
export function storeSections({ products, stores: pickStores }: Shopper, { rezeId }: FeedArguments) {
  const store = storeById(String(rezeId));
  if (!store) return [];
  const seed = `beside ${store.id}`;
  return [
    shelf(
      `for_you_${store.id}`,
      store.products.map((entry) => productCard(entry)),
      { header: header("Picked for you"), itemsInView: 2 },
    ),
    shelf(
      `like_${store.id}`,
      pickStores(seed, 6, [store.category]).flatMap((entry) => (entry === store ? [] : storeCard(entry))),
      { header: header("Stores like this one") },
    ),
    grid(
      `similar_to_${store.id}`,
      products(seed, 8, [store.category]).map((entry) => productCard(entry)),
      { header: header("You might also like"), itemsPerRow: 2 },
    ),
  ];
}

const filters = [
  { filterId: "for_you", displayName: "For you" },
  {
    filterId: "fashion",
    displayName: "Fashion",
    categories: ["Clothing", "Shoes", "Bags & travel", "Jewelry"],
  },
  { filterId: "home", displayName: "Home", categories: ["Home", "Plants", "Kitchen"] },
  { filterId: "beauty", displayName: "Beauty", categories: ["Beauty"] },
] satisfies { filterId: string; displayName: string; categories?: Category[] }[];
export const offerFilters = filters;

export function offerSections(shopper: Shopper, { filter_id }: FeedArguments): SampleSection[] {
  const filter: { categories?: Category[] } | undefined = filters.find(
    ({ filterId }) => filterId === filter_id,
  );
  const offering = shopper.stores("offers", stores.length, filter?.categories).flatMap((store) => {
    const incentive = incentiveOf(store);
    return incentive ? { store, incentive } : [];
  });
  const group = `offers_${filter_id ?? "all"}`;
  return [
    grid(
      `${group}_stores`,
      offering.slice(0, 4).map(({ store }) => storeCard(store)),
      {
        header: header("Today's best offers", { subtitle: label("Cash back the moment you order") }),
        itemsPerRow: 2,
      },
    ),
    ...offering.map(({ store, incentive }) =>
      shelf(
        `${group}_${store.id}`,
        store.products.map((product) => productCard(product)),
        {
          header: storeHeader(store, { subtitle: incentive }),
          footer: incentiveFooter(incentive, link(`Shop ${store.name}`, `store/${store.id}`)),
          subject: aboutStore(store),
          options: ["ELEVATED"],
          itemsInView: 2,
        },
      ),
    ),
  ];
}

/** On the account page, between the orders and the cards. */
export const accountSections = ({ products, viewedProducts }: Shopper): SampleSection[] => [
  shelf(
    "account_recently_viewed",
    viewedProducts.map((product) => productCard(product, { options: ["PRICE"] })),
    { header: header("Recently viewed"), itemsInView: 3 },
  ),
  shelf(
    "account_picked_for_you",
    products("for the account", 8).map((product) => productCard(product)),
    { header: header("Picked for you"), itemsInView: 2 },
  ),
];

export const adSections = ({ products, stores }: Shopper): SampleSection[] => [
  grid(
    "ads_stores",
    stores("ads", 6).map((store) => storeCard(store)),
    {
      header: header("Stores you might love"),
      itemsPerRow: 2,
    },
  ),
  grid(
    "ads_products",
    products("ads", 12).map((product) => productCard(product)),
    {
      header: header("Picked to match"),
      itemsPerRow: 2,
    },
  ),
];

export const categorySections = ({ products }: Shopper): SampleSection[] =>
  [...new Set(stores.map(({ category }) => category))].map((category) =>
    shelf(
      `category_${category.toLowerCase().replace(/\W+/g, "_")}`,
      products(category, 10, [category]).map((product) => productCard(product)),
      {
        header: header(category, {
          primaryAction: link("See all", `search?searchTerm=${encodeURIComponent(category)}`),
        }),
        itemsInView: 2,
      },
    ),
  );

export const dealSections = ({ products }: Shopper): SampleSection[] => {
  const reduced = products("all deals", Number.POSITIVE_INFINITY).filter(
    ({ compareAtPrice }) => compareAtPrice,
  );
  return ["Under $50", "Under $100", "Worth the wait"].map((title, index) => {
    const [above = 0, below = 0] =
      [
        [0, 50],
        [50, 100],
        [100, 10_000],
      ][index] ?? [];
    const cards = reduced.filter(
      ({ price }) => Number(price.amount) >= above && Number(price.amount) < below,
    );
    return grid(
      `deals_${index}`,
      cards.slice(0, 12).map((product) => productCard(product)),
      {
        header: header(title),
        options: ["EXPANDABLE"],
        itemsPerRow: 2,
      },
    );
  });
};

/** Who follows no store is shown some. */
export const followingSections = ({ followedStores, stores }: Shopper): SampleSection[] =>
  (followedStores.length ? followedStores : stores("to follow", 4)).map((store) =>
    shelf(
      `following_${store.id}`,
      store.products.map((product) => productCard(product)),
      {
        header: storeHeader(store),
        subject: aboutStore(store),
        itemsInView: 2,
      },
    ),
  );

export const miniSections = (): SampleSection[] => [
  grid("all_minis", miniCards(), { header: header("Minis"), itemsPerRow: 2 }),
];

/** Guests have a way to sign in, and nothing else. */
export const trackingSections = ({ isGuest, products }: Shopper): SampleSection[] =>
  isGuest
    ? [
        single("connect_account", [connectCard]),
        single("active_deliveries_empty_state", [
          emptyCard(
            "Nothing on its way",
            "Your orders show up here as soon as you buy something.",
            picture("no-deliveries", "centred", 210, ["gift"], "A package"),
            link("Start shopping", "offers", { variant: "PRIMARY" }),
          ),
        ]),
      ]
    : [
        grid("buy_again", products("again", 4).map(lineItemCard), {
          header: header("Buy again"),
          itemsPerRow: 1,
        }),
        single("older_parcel", [trackerCard("tracker-7")], { header: header("Older packages") }),
        shelf(
          "while_you_wait",
          products("wait", 8).map((product) => productCard(product)),
          {
            header: header("While you wait"),
            footer: linkFooter(link("See more", "categories")),
            itemsInView: 2,
          },
        ),
      ];

/** What the shopping agent suggests while the user types. */
export function typeaheadSections({ products, stores: pickStores }: Shopper, { query }: FeedArguments) {
  const typed = String(query ?? "").toLowerCase();
  const fits = ({ title = "", name = title }: { title?: string; name?: string }) =>
    name.toLowerCase().includes(typed);
  const found = products("typeahead", Number.POSITIVE_INFINITY).filter(fits).slice(0, 8);
  const sellers = pickStores("typeahead", stores.length).filter(fits).slice(0, 6);
  return [
    shelf(
      `typeahead_products_${typed}`,
      found.map((entry) => productCard(entry)),
      { header: header(typed ? "Products" : "Ideas for you") },
    ),
    shelf(
      `typeahead_stores_${typed}`,
      sellers.map((entry) => storeCard(entry)),
      { header: header("Stores") },
    ),
  ];
}
