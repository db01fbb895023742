// What passes for a look at a photo: one kind of goods and its neighbours in the catalogue, and where they are.
import { readFileSync } from "node:fs";
import { keepFile } from "./outsideFiles.mts";
import type { Call } from "./routes.mts";
import { kinds } from "./samples/kinds.mts";
import { numberFrom, pick } from "./samples/seeded.mts";

const mask = readFileSync(`${import.meta.dirname}/samples/files/object-mask.png`);

/** The same photo always gets the same six searches. */
export function lookAtPhoto(address: unknown, call: Call) {
  const photo = String(address);
  const goods = pick(Object.values(kinds), photo).flatMap((kind) => kind.goods);
  const first = numberFrom(`${photo} object`) % goods.length;
  const searches = Array.from({ length: 6 }, (_, index) => [
    `query${index + 1}`,
    goods[(first + index) % goods.length],
  ]);
  const url = new URL(keepFile({ type: "image/png", content: mask }, "png"), call.url).href;
  return {
    output: `Sure, it is [SEG]. ${JSON.stringify({ queries: Object.fromEntries(searches) })}`,
    masks: [{ url, content_type: "image/png", width: 256, height: 256 }],
  };
}
