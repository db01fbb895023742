// The shopping assistant's answers. It picks them by the words of a question, so that tests can ask for each kind.

import { type Order, ordersOf } from "./orders.mts";
import { findMatching } from "./productSearch.mts";
import {
  assortmentOf,
  productById,
  type SampleProduct,
  type SampleStore,
  storeById,
} from "./samples/catalogue.mts";
import type { User } from "./sessions.mts";

/** What the app says that a question is about. */
export type QuestionContext = {
  resources?: { shops?: { reze_id: string }[]; products?: { product_id: string }[]; orders?: unknown[] };
  page?: { screen: string };
};

export type Answer = {
  text: string;
  products: SampleProduct[];
  store?: SampleStore;
  order?: Order;
  /** What a search in the app would find more with. */
  searchTerm?: string;
  sources?: { url: string; title: string; description?: string; faviconUrl?: string }[];
};

const SHOWN = 4;

const sources = [
  {
    url: "https://www.repair-notes.example/care",
    title: "How to make clothes and bags last",
    description: "Wash cold, dry in the shade, and mend early: what three menders advise.",
  },
  { url: "https://slow-shopping.example/guides/materials", title: "Wool, linen or hemp?" },
  { url: "https://tests.example/2026/best-of-the-year", title: "The best of the year, as tested by readers" },
];

const lastOf = (id = "") => id.split("/").at(-1) ?? "";

export function answerTo(question: string, { resources, page }: QuestionContext = {}, user?: User): Answer {
  const has = (words: RegExp) => words.test(question);
  if (has(/\b(nothing|weather)\b/i)) {
    return {
      text: "I only know my way around shops. Ask me for something to wear, use or give.",
      products: [],
    };
  }
  if (page?.screen === "ORDERS" || resources?.orders || has(/\b(orders?|parcels?)\b/i)) {
    const order = user && ordersOf(user)[0];
    const text = order ? "This is your latest order." : "You haven't ordered anything yet.";
    return { text, products: [], order };
  }
  const asked = productById(lastOf(resources?.products?.[0]?.product_id));
  const store = storeById(lastOf(resources?.shops?.[0]?.reze_id));
  const found = findMatching(question);
  const isOf = ({ store: { id } }: SampleProduct) => !store || id === store.id;
  const others = store ? assortmentOf(store) : findMatching(asked?.category ?? "Clothing");
  const matching = found.filter(isOf);
  const products = (matching.length ? matching : others)
    .filter((product) => product !== asked)
    .slice(0, SHOWN);
  const subject = asked
    ? `People who like “${asked.title}” also like these.`
    : "These could be what you're after.";
  return {
    text: `${subject} All of them can be sent back within 30 days, and most are made to be repaired.`,
    products,
    ...(has(/\bstores?\b/i) && { store: store ?? products[0]?.store }),
    ...(has(/\b(search|more)\b/i) && { searchTerm: products[0]?.category ?? question }),
    ...(has(/\b(sources?|why|best)\b/i) && { sources }),
  };
}
