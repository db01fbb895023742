// Products on a plane: one region for each category, the one that is looked for in the middle.

import { findMatching } from "../productSearch.mts";
import { productById, products, type SampleProduct } from "../samples/catalogue.mts";
import type { Answers } from "../schema.mts";

const COLUMNS = 3;
const ROWS = 5;
const REGIONS = 3;

const range = (length: number) => Array.from({ length }, (_, index) => index - Math.floor(length / 2));

/** The places of a region, from its middle outwards. */
const places = range(ROWS)
  .flatMap((y) => range(COLUMNS).map((x) => ({ x, y })))
  .sort((a, b) => a.x ** 2 + a.y ** 2 - (b.x ** 2 + b.y ** 2));

/** In the catalogue, categories that are akin stand side by side. */
const categories = [...new Set(products.map(({ category }) => category))];

function cellsOf(found: SampleProduct[]) {
  const [first] = found;
  if (!first) return [];
  const middle = categories.indexOf(first.category);
  const akin = categories.toSorted(
    (a, b) => Math.abs(categories.indexOf(a) - middle) - Math.abs(categories.indexOf(b) - middle),
  );
  const regions = new Set([first, ...found].map(({ category }) => category).concat(akin));
  return [...regions].slice(0, REGIONS).flatMap((category, index) => {
    // The second region lies to the right of the first, the third to the left.
    const centre = index === 2 ? -COLUMNS : index * COLUMNS;
    const shown = new Set([...found, ...products].filter((product) => product.category === category));
    return [...shown].slice(0, places.length).map((product, place) => ({
      x: centre + (places[place]?.x ?? 0),
      y: places[place]?.y ?? 0,
      isCenter: place === 0,
      regions: [category],
      product,
    }));
  });
}

const answers: Answers = {
  Query: {
    productCanvas(_, { query, seedProductId }: { query?: string | null; seedProductId?: string | null }) {
      const seed = productById(seedProductId ?? "");
      return { cells: cellsOf([...(seed ? [seed] : []), ...findMatching(query ?? "")]) };
    },
  },
};
export default answers;
