/*
 * Builds product categories shaped like the server's, and a fixed list of top-level ones. The
 * factory derives the id and the path from the numeric id, then lays the caller's options over the
 * result.
 */
import type { ProductCategory } from "@app/schema";
import { CDN_ORIGIN } from "@/core/endpoints";
import type { Sample } from "./Sample";

const ROOT_GID = "gid://corvane/ProductCategory/";

/** A photo of the picture server. */
export const mockIcon = (slug: string) =>
  `${CDN_ORIGIN}/photos/${slug}.jpg?width=800&format=pjpg&exif=0&iptc=0`;

type Options = Sample<ProductCategory> & { categoryId?: number; version?: number };

export function createProductCategory(options: Options = {}) {
  // The first of `categoryIds` goes before `categoryId`, and 0 stands for the root. The options
  // are spread last, so a `categoryGid` or `path` among them replaces the derived one.
  const id = options.categoryIds?.[0] || options.categoryId || 0;
  const categoryGid = ROOT_GID + id;
  // The path runs from the root to the category: 167 gives the ids ending in 0 and 167, the root
  // only its own.
  const ids = id === 0 ? [0] : [0, id];
  return {
    __typename: "ProductCategory" as const,
    categoryIds: [],
    hasChildren: true,
    icon: null,
    name: "Category",
    categoryGid: options.version ? `${categoryGid}?version=${options.version}` : categoryGid,
    filters: [],
    path: ids.map((step) => ({ __typename: "ProductCategory" as const, categoryGid: ROOT_GID + step })),
    ...options,
  } satisfies Options;
}

/**
 * A photo may serve twice: 4 is used for both Accessories and Luggage & Bags.
 */
const topLevel: [id: number, name: string, hasChildren: boolean, photo: number][] = [
  [1604, "Clothing", true, 1],
  [167, "Accessories", false, 4],
  [188, "Jewelry", true, 5],
  [187, "Shoes", true, 3],
  [988, "Sporting Goods", true, 11],
  [16, "Arts & Crafts", false, 14],
  [5181, "Luggage & Bags", true, 4],
  [783, "Media", true, 15],
  [1239, "Toys & Games", true, 12],
  [536, "Home & Garden", true, 8],
  [469, "Health & Beauty", true, 6],
];

export const productCategories = topLevel.map(([id, name, hasChildren, photo]) =>
  createProductCategory({
    categoryIds: [id],
    name,
    hasChildren,
    icon: mockIcon(`category-${photo}`),
  }),
);
