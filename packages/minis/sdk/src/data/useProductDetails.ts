// The pictures and films of a product, and what it comes in.
import type { WatchQueryFetchPolicy } from "@apollo/client";
import { useMemo } from "react";
import { MiniEntityNotFoundError } from "../api/errors";
import { useApolloPaginatedDataFetching } from "../api/useApolloPaginatedDataFetching";
import { DATA_FETCHING_DEFAULT_FETCH_POLICY, DATA_FETCHING_DEFAULT_PAGE_SIZE } from "../theme/constants";
import {
  MinisProductMediaDocument,
  type MinisProductMediaQuery,
  MinisProductVariantsDocument,
  type MinisProductVariantsQuery,
} from "./productDetails.generated";
import { mediaOf } from "./productMedia";

interface Options {
  id: string;
  /** Of the store that sells it. */
  rezeId: string;
  skip?: boolean;
  first?: number;
  fetchPolicy?: WatchQueryFetchPolicy;
}

/**
 * Makes the check for one hook, whose name goes into the error. The store is looked at first,
 * since without it there is no list to look into. One id is asked for, so the first entry is the
 * product, and null there means that it wasn't found.
 */
const isThereFor = (hook: string) => (data: { reze: { productsByIds: readonly unknown[] } | null }) => {
  if (!data.reze) throw new MiniEntityNotFoundError({ hook, message: "Reze not found" });
  if (!data.reze.productsByIds[0]) throw new MiniEntityNotFoundError({ hook, message: "Product not found" });
};

/**
 * Null means there is no product to read from yet; a product without media gives an empty list.
 */
export const mapProductMedia = (data: MinisProductMediaQuery | null) => {
  const media = data?.reze?.productsByIds[0]?.media;
  return media ? mediaOf(media.nodes) : null;
};

export function useProductMedia({
  id,
  rezeId,
  skip,
  first = DATA_FETCHING_DEFAULT_PAGE_SIZE,
  fetchPolicy = DATA_FETCHING_DEFAULT_FETCH_POLICY,
}: Options) {
  // The id goes out as a list of one. That is why the path has a 0 in it and why the data is read
  // at index 0: with more ids only the first product would be seen.
  const { data, ...rest } = useApolloPaginatedDataFetching(
    MinisProductMediaDocument,
    { variables: { rezeId, productIds: [id], first }, fetchPolicy, skip },
    {
      hook: "useProductMedia",
      paginationPath: "reze.productsByIds.0.media",
      validator: isThereFor("useProductMedia"),
    },
  );
  const featuredImage = data?.reze?.productsByIds[0]?.featuredImage ?? null;
  // mediaOf builds a new array at each call, so the memo keeps the same one between draws until
  // the data changes.
  return { featuredImage, media: useMemo(() => mapProductMedia(data), [data]), ...rest };
}

/**
 * The nodes are handed on as they are, with no new array made, so the hook below needs no memo for
 * them.
 */
export const mapProductVariants = (data: MinisProductVariantsQuery | null) =>
  data?.reze?.productsByIds[0]?.variants.nodes ?? null;

/**
 * Works as useProductMedia does, but its pages are those of the variants: `first` counts variants,
 * not products.
 */
export function useProductVariants({
  id,
  rezeId,
  first = DATA_FETCHING_DEFAULT_PAGE_SIZE,
  skip = false,
  fetchPolicy = DATA_FETCHING_DEFAULT_FETCH_POLICY,
}: Options) {
  const { data, ...rest } = useApolloPaginatedDataFetching(
    MinisProductVariantsDocument,
    { variables: { rezeId, productIds: [id], first }, fetchPolicy, skip },
    {
      hook: "useProductVariants",
      paginationPath: "reze.productsByIds.0.variants",
      validator: isThereFor("useProductVariants"),
    },
  );
  return { variants: mapProductVariants(data), ...rest };
}
