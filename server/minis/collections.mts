// Films and pictures by which pages open minis.
import type { SampleProduct, SampleStore } from "../samples/catalogue.mts";
import { exactly } from "../samples/feed/parts.mts";
import type { Film } from "../samples/films.mts";
import type { Page } from "./places.mts";

export const rezeGid = ({ corvaneId }: SampleStore) => `gid://corvane/Reze/${corvaneId}`;
export const productGid = ({ id }: { id: string }) => `gid://corvane/Product/${id}`;
export const domainOf = ({ handle }: SampleStore) => `${handle}.mycorvane.example`;

/** Where in the app the page stands, if it is this store's or that of its first product. */
export function placeOf({ store, product, order }: Page, storeName: string) {
  if (store?.name !== storeName || order) return undefined;
  if (!product) return "STORE_PAGE";
  return product.id === store.products[0]?.id ? "PRODUCT_PAGE" : undefined;
}

/** `idOf` gives the mini's own id of a film. */
export const filmItems = (films: readonly Film[], idOf: (film: Film) => string | null = ({ id }) => id) =>
  films.map((film) =>
    exactly({
      externalId: idOf(film),
      rezeId: rezeGid(film.store),
      videoUrl: film.video,
      fallbackImage: film.poster,
      relatedProducts: film.products,
    }),
  );

/** The same as partners send it. */
export const filmRecord = (film: Film, origin: string, externalId = film.id) => ({
  externalId,
  rezeId: rezeGid(film.store),
  video: { embeddedUrl: origin + film.video },
  fallbackImage: film.poster && { url: origin + film.poster.url },
  relatedProducts: film.products.map((product) => ({ productId: productGid(product) })),
});

export const pictureItems = (
  products: readonly SampleProduct[],
  idOf: (product: SampleProduct, index: number) => string | null,
) =>
  products.map((product, index) => ({
    externalId: idOf(product, index),
    rezeId: rezeGid(product.store),
    image: product.images[1],
    relatedProducts: [product],
  }));
