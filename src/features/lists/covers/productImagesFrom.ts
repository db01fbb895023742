import { uniq } from "es-toolkit/array/uniq";

interface Pictured {
  variant?: { image?: { url: string } | null } | null;
}

const MOST_IMAGES = 6;

/** Addresses of the products' pictures. Variants of a product can share one: it comes once. */
export const allImagesFrom = (items: readonly Pictured[] = []) =>
  uniq(items.flatMap(({ variant }) => variant?.image?.url ?? []));

/** As many of them as a cover has room for. */
export const productImagesFrom = (items?: readonly Pictured[]) => allImagesFrom(items).slice(0, MOST_IMAGES);
