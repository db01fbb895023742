// What passes for a look at a photo: some goods of one category, and where on the photo they are.
import { readFileSync } from "node:fs";
import { keepFile } from "./outsideFiles.mts";
import type { Call } from "./routes.mts";
import { products } from "./samples/catalogue.mts";
import { pick } from "./samples/seeded.mts";

const mask = readFileSync(`${import.meta.dirname}/samples/files/object-mask.png`);

/** The same photo always gets the same six searches. */
export function lookAtPhoto(address: unknown, call: Call) {
  const seen = pick(products, String(address));
  const alike = products.filter(({ category }) => category === seen.category);
  // Titles begin with the line's name, which no photo tells.
  const goods = [...new Set([seen, ...alike].map(({ title }) => title.slice(title.indexOf(" ") + 1)))];
  const searches = Array.from({ length: 6 }, (_, index) => [`query${index + 1}`, goods[index] ?? ""]);
  const url = new URL(keepFile({ type: "image/png", content: mask }, "png"), call.url).href;
  return {
    output: `Sure, it is [SEG]. ${JSON.stringify({ queries: Object.fromEntries(searches) })}`,
    masks: [{ url, content_type: "image/png", width: 256, height: 256 }],
  };
}
