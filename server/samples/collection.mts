import { products } from "./catalogue.mts";

/** What a friend of everybody's has put together for all to see. Home leads there. */
export const calmHome = {
  publicId: "calm-home",
  name: "A calmer home",
  products: products
    .filter(({ category }) => ["Home", "Plants", "Kitchen"].includes(category))
    .filter((_, index) => index % 5 === 0)
    .slice(0, 18),
};
