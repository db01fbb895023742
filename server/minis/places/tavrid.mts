import type { SampleProduct, SampleStore } from "../../samples/catalogue.mts";
import { type Film, filmsOf, filmsOfMany } from "../../samples/films.mts";
import { filmItems, placeOf } from "../collections.mts";
import type { SampleMini } from "../places.mts";

/** A store with the partner, its playlist, and the product whose films a page shows. */
export const idsOf = ({ corvaneId }: SampleStore) => ({
  business: `b${corvaneId}`,
  channel: `c${corvaneId}`,
  playlist: `p${corvaneId}`,
  vendor: `v${corvaneId}`,
});
export const filmsWith = ({ id, store }: SampleProduct) =>
  filmsOf(store).filter(({ products }) => products.some((product) => product.id === id));

const mini: SampleMini = {
  handle: "tavrid",
  name: "Tavrid Shoppable Videos",
  icon: { hue: 318, object: "camera" },
  waysIn(page) {
    const { store, product } = page;
    const location = placeOf(page, "Little Heron Shoes");
    if (!store || !location) return [];
    const { business, channel, playlist } = idsOf(store);
    const films = product ? filmsWith(product) : filmsOf(store);
    const listId = product ? `t${product.id}` : playlist;
    return [
      {
        __typename: "MiniVideoCollectionV2EntryPoint",
        location,
        label: { text: "See them walk" },
        items: filmItems(films.slice(0, 9), ({ id }) => [business, channel, listId, id].join(":")),
      },
    ];
  },
  filmsOnHome: () => filmItems(filmsOfMany(), idOnHome),
};
export default mini;

function idOnHome({ id, store }: Film) {
  const { business, channel, playlist, vendor } = idsOf(store);
  return [business, channel, playlist, id, vendor, store.corvaneId].join(":");
}
