// The stores and products that every area of the server answers with, so that they look alike everywhere.
import { type Category, type Kind, kinds, type Sizes } from "./kinds.mts";
import type { ObjectName } from "./objects.mts";
import { type Picture, picture } from "./pictures.mts";
import { between, numberFrom, pick } from "./seeded.mts";
import { type StoreRow, storeRows } from "./stores.mts";

export type Money = { amount: string; currencyCode: string };

export type SampleVariant = {
  id: string;
  title: string;
  selectedOptions: { name: string; value: string }[];
  price: Money;
  compareAtPrice: Money | null;
  availableForSale: boolean;
  /** Of its colour. Without one the product's own picture shows it. */
  image?: Picture;
};

export type SampleProduct = {
  id: string;
  handle: string;
  title: string;
  description: string;
  category: Category;
  price: Money;
  /** The price before a reduction. */
  compareAtPrice: Money | null;
  /** From 1 to 5. */
  rating: number;
  reviewCount: number;
  images: Picture[];
  variants: SampleVariant[];
  store: SampleStore;
};

export type SampleStore = {
  id: string;
  /** The store's id with the commerce platform. */
  corvaneId: string;
  handle: string;
  name: string;
  description: string;
  category: Category;
  /** Its main colour, as `#rrggbb`. */
  color: string;
  rating: number;
  reviewCount: number;
  logo: Picture;
  cover: Picture;
  /** The name in white letters on nothing. */
  wordmark: Picture;
  products: SampleProduct[];
};

const LINES = [
  ...[
    "Alder",
    "Juno",
    "Harbor",
    "Wilder",
    "Isla",
    "Fable",
    "Otis",
    "Marlow",
    "Sol",
    "Haven",
    "Birch",
    "Clove",
  ],
  ...[
    "Orla",
    "Rowan",
    "Tansy",
    "Ember",
    "Linden",
    "Dune",
    "Poppy",
    "Sorrel",
    "Milo",
    "Hazel",
    "Quill",
    "Reed",
  ],
];

const DETAILS = [
  "Made in small batches and finished by hand.",
  "Designed to be used every day and repaired when it needs it.",
  "A favorite that comes back every season.",
  "Simple, well made, and a little nicer than it has to be.",
  "Ships in plastic-free packaging.",
];

const SIZES: Record<Sizes, string[]> = {
  clothes: ["XS", "S", "M", "L", "XL"],
  shoes: ["US 6", "US 7", "US 8", "US 9", "US 10", "US 11"],
  volume: ["100 ml", "250 ml"],
  none: [],
};

/** Products that come in colours, each with a hue for its pictures. A variant's id is its position: add only behind. */
const COLORS: Record<string, [name: string, hue: number][]> = {
  "100104": [
    ["Sand", 38],
    ["Ink", 226],
    ["Moss", 96],
  ],
};

/** Sizes of one product alone, behind the usual ones. */
const MORE_SIZES: Record<string, string[]> = {
  "100108": Array.from({ length: 20 }, (_, index) => `W${24 + index}`),
};

/** Combinations that nobody makes. */
const NEVER_MADE = ["Moss / XL"];
const SOLD_OUT = ["Ink / S", "Velvique Gloss in Dusk"];

export const stores: SampleStore[] = storeRows.map((row, index) => {
  const store = sampleStore(row, 1001 + index);
  store.products = sampleProducts(store, row[2], index % 2 ? 7 : 8);
  return store;
});

function sampleStore([name, category, hue, sign, description]: StoreRow, id: number): SampleStore {
  const handle = handleOf(name);
  const goods = kinds[category].map((kind) => kind.object);
  const first = ((id - 1001) * 3) % goods.length;
  const logo = picture(`${handle}-logo`, "logo", hue, [sign], `${name} logo`);
  return {
    id: String(id),
    corvaneId: String(69_000 + id),
    handle,
    name,
    description,
    category,
    color: logo.dominantColor,
    rating: between(41, 50, name) / 10,
    reviewCount: between(40, 9000, name),
    logo,
    cover: picture(`${handle}-cover`, "cover", hue, [...goods.slice(first), ...goods.slice(0, first)], name),
    wordmark: picture(`${handle}-wordmark`, "wordmark", hue, [sign], name),
    products: [],
  };
}

export const products: SampleProduct[] = stores.flatMap((store) => store.products);

/** The store of a mini that advises on its glosses. Only who has their ids finds them: no feed or search changes. */
const glossStore = sampleStore(
  ["Aurenze Beauty", "Beauty", 346, "lipstick", "Color that stays out as long as you do."],
  1901,
);
const shades: [name: string, hue: number][] = [
  ["Ember", 12],
  ["Petal", 338],
  ["Honey", 36],
  ["Plum", 300],
  ["Dusk", 250],
];
glossStore.products = shades.map(([shade, hue], index) =>
  sampleProduct(glossStore, hue, kinds.Beauty[0] as Kind, `Velvique Gloss in ${shade}`, index),
);

/** What only the search inside a store finds, so that one has pages to turn while the catalogue stays small. */
const furtherProducts: SampleProduct[] = stores.flatMap((store, index) =>
  store.name === "Nordlin Thread"
    ? sampleProducts(store, storeRows[index]?.[2] ?? 0, 64).slice(store.products.length)
    : [],
);
/** All that a store sells. */
export const assortmentOf = (store: SampleStore) => [
  ...store.products,
  ...furtherProducts.filter((product) => product.store === store),
];

const allStores = [...stores, glossStore];
const storesById = new Map(allStores.map((store) => [store.id, store]));
const productsById = new Map(
  [...products, ...furtherProducts, ...glossStore.products].map((product) => [product.id, product]),
);
const variantsById = new Map(
  [...productsById.values()].flatMap((product) =>
    product.variants.map((variant) => [variant.id, { variant, product }] as const),
  ),
);

// The product that the test mini opens and buys has the ids of the real platform.
const sandboxProduct = stores.find(({ name }) => name === "Basecamp Otterly")?.products[0];
const [sandboxVariant] = sandboxProduct?.variants ?? [];
if (sandboxProduct && sandboxVariant) {
  productsById.set("7632803594495", sandboxProduct);
  variantsById.set("44139999789311", { variant: sandboxVariant, product: sandboxProduct });
}

/** Ids come bare, or as global ones that end with them. */
const bareId = (id: string) => id.split("/").at(-1) ?? id;

export const storeById = (id: string) => storesById.get(id);
export const storeByHandle = (name: string) => allStores.find(({ handle }) => handle === name);
export const storeByCorvaneId = (id: string) => allStores.find(({ corvaneId }) => corvaneId === id);
export const productById = (id: string) => productsById.get(bareId(id));
export const variantById = (id: string) => variantsById.get(bareId(id));

function sampleProducts(store: SampleStore, hue: number, count: number): SampleProduct[] {
  const ranges = kinds[store.category];
  const start = numberFrom(store.name);
  return Array.from({ length: count }, (_, index) => {
    const kind = ranges[(start + index) % ranges.length] as (typeof ranges)[number];
    const round = Math.floor(index / ranges.length);
    const goods = kind.goods[(start + round) % kind.goods.length] as string;
    const title = `${LINES[(Number(store.id) * 11 + index * 5) % LINES.length]} ${goods}`;
    return sampleProduct(store, hue, kind, title, index);
  });
}

function sampleProduct(store: SampleStore, hue: number, kind: Kind, title: string, index: number) {
  const id = `${store.id}${String(index + 1).padStart(2, "0")}`;
  const handle = handleOf(title);
  const price = between(...kind.price, title);
  const isReduced = numberFrom(`${id} reduced`) % 10 < 3;
  const product: SampleProduct = {
    id,
    handle,
    title,
    description: `${pick(DETAILS, title)} ${store.description}`,
    category: store.category,
    price: usd(price),
    compareAtPrice: isReduced ? usd(Math.ceil(price * pick([1.15, 1.25, 1.4], id))) : null,
    rating: between(38, 50, title) / 10,
    reviewCount: between(3, 2400, title),
    images: (["centred", "close", "pair"] as const).map((scene, position) =>
      picture(`${handle}-${id}-${position + 1}`, scene, hue, [kind.object], title),
    ),
    variants: [],
    store,
  };
  product.variants = sampleVariants(product, SIZES[kind.sizes], kind.object);
  return product;
}

function sampleVariants(product: SampleProduct, usualSizes: string[], kind: ObjectName): SampleVariant[] {
  const { id, title: name, price, compareAtPrice } = product;
  const sizes = [...usualSizes, ...(MORE_SIZES[id] ?? [])];
  const made = (COLORS[id] ?? [undefined]).flatMap((color) =>
    (sizes.length ? sizes : [undefined]).map((size) => ({ color, size })),
  );
  return made
    .map(({ color, size }, position): SampleVariant => {
      const title = [color?.[0], size].filter(Boolean).join(" / ");
      const selectedOptions = [
        ...(color ? [{ name: "Color", value: color[0] }] : []),
        ...(size ? [{ name: "Size", value: size }] : []),
      ];
      const isInStock = !selectedOptions.length || numberFrom(`${id} ${size}`) % 6 > 0;
      return {
        id: `${id}${position + 1}`,
        title,
        selectedOptions,
        price,
        compareAtPrice,
        availableForSale: isInStock && !SOLD_OUT.includes(title || name),
        image:
          color &&
          picture(`${product.handle}-${id}-${color[0].toLowerCase()}`, "centred", color[1], [kind], name),
      };
    })
    .filter(({ title }) => !NEVER_MADE.includes(title));
}

export function usd(amount: number): Money {
  return { amount: amount.toFixed(2), currencyCode: "USD" };
}

function handleOf(name: string) {
  return name
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, "-")
    .replace(/^-|-$/g, "");
}
