import { useMinisParams } from "@app/minis-legacy-sdk";
import { useMemo } from "react";
import type { ExtensionData, ProductImage } from "./types";

const useExtensionData = () => (useMinisParams().extensionData ?? {}) as ExtensionData;

/** Not when the mini was opened by a link: only the product's page hands one over. */
export const useHasProduct = () => Boolean(useExtensionData().product);

export const useProductTitle = () => useExtensionData().product?.title ?? "";

/** By which the partner knows the store. */
export const useStoreDomain = () => useExtensionData().reze?.mycorvaneDomain?.host ?? "";

/** The product's own picture and those of its variants, each once. */
export function useGetProductImages(): ProductImage[] {
  const { product } = useExtensionData();
  return useMemo(() => {
    const { id = "", featuredImage, variants } = product ?? {};
    const ids = new Map([[featuredImage?.url, id]]);
    for (const variant of variants?.nodes ?? []) {
      const url = variant.image?.url;
      if (url && !ids.has(url)) ids.set(url, variant.id);
    }
    return Array.from(ids, ([imageUrl, id], index) => ({ index, id, imageUrl }));
  }, [product]);
}
