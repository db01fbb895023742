// Short films of what stores sell. All who show them take them from here, so that a film has the same products
// everywhere.
import { type SampleProduct, type SampleStore, stores } from "./catalogue.mts";
import type { Category } from "./kinds.mts";
import type { Picture } from "./pictures.mts";

export type Film = {
  id: string;
  store: SampleStore;
  video: string;
  poster?: Picture;
  products: SampleProduct[];
  isWide: boolean;
};

const WIDE = "film-outdoors";

/** Those that suit a store, its own first. */
const files = (own: string, ...others: string[]) => [own, ...others, ...(own === WIDE ? [] : [WIDE])];
const worn = files("lookbook-2", "film-evening", "lookbook-1");
const filesOf: { [Name in Category]?: string[] } = {
  Clothing: worn,
  Swimwear: worn,
  Shoes: files("lookbook-1", "film-evening", "lookbook-2"),
  "Bags & travel": files("film-evening", "lookbook-1", "lookbook-2"),
  Jewelry: files("film-jewellery", "film-evening"),
  Beauty: files("film-care", "film-jewellery"),
  Plants: files("film-plants", "film-home"),
  Outdoors: files("lookbook-1", WIDE, "film-plants"),
};
const ofHomes = files("film-home", "film-plants");

const COUNT = 30;
/** What films must be borne with. */
const WITHOUT_POSTER = 3;
const GONE = 6;
const WITHOUT_PRODUCTS = 9;
const WITH_PRODUCT_THAT_IS_GONE = 12;

export function filmsOf(store: SampleStore): Film[] {
  const { products, category, corvaneId } = store;
  const names = filesOf[category] ?? ofHomes;
  return Array.from({ length: COUNT }, (_, index) => {
    const name = names[index % names.length] as string;
    const shown = [products[index % products.length], products[(index + 3) % products.length]];
    const [first, second] = shown as [SampleProduct, SampleProduct];
    return {
      id: `${corvaneId}${String(index + 1).padStart(2, "0")}`,
      store,
      video: index === GONE ? "/cdn/gone.mp4" : `/cdn/${name}.mp4`,
      poster: index === WITHOUT_POSTER ? undefined : first.images[0],
      products:
        index === WITHOUT_PRODUCTS
          ? []
          : index === WITH_PRODUCT_THAT_IS_GONE
            ? [{ ...first, id: "1" }, second]
            : [first, second],
      isWide: name === WIDE,
    };
  });
}

export const filmById = (id: string) => {
  const store = stores.find(({ corvaneId }) => id.startsWith(corvaneId));
  return store && filmsOf(store).find((film) => film.id === id);
};

/** The first films of some stores: for the home feed and for services that know them all. */
export const filmsOfMany = () =>
  stores.filter((_, index) => index % 5 === 0).flatMap((store) => filmsOf(store).slice(0, 1));
