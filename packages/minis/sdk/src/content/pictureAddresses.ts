import { Dimensions, PixelRatio, Platform } from "react-native";
import { isFromCorvaneCDN } from "@/core/endpoints";
import { addQueryString } from "@/core/url";

type MaybeAddress = string | null | undefined;

/** In points. Few, so that caches serve most requests. */
const WIDTHS = [32, 64, 128, 256, 384, 512, 640, 1080, 2048] as const;
const WIDEST = 2048;
/** By this share a picture may be larger than the one that is asked for. */
const TOLERANCE = 0.05;

const withQuery = (baseUrl: string, wishes: { [key: string]: number }) =>
  Object.entries(wishes).reduce(
    (address, [key, value]) => addQueryString({ baseUrl: address, key, value: String(value) }),
    baseUrl,
  );

/** The address of a picture that is `size` points wide, whoever has it. */
export function getScaledReducedImageUrl(url: string, size: number) {
  const width = WIDTHS.find((points) => points + points * TOLERANCE >= size) ?? WIDEST;
  const pixels = Platform.OS === "ios" ? PixelRatio.getPixelSizeForLayoutSize(width) : width * 2;
  return withQuery(url, { width: pixels });
}

/** The same for pictures of our own; those of others come as they are. */
export const resizeImageUrlForPixelRatio = <Url extends MaybeAddress>(url: Url, size: number) =>
  isFromCorvaneCDN(url) ? getScaledReducedImageUrl(url, size) : url;

const twoSeventhsOfWindow = Math.round((Dimensions.get("window").width * 2) / 7);

/** The address of a small picture, `width` pixels wide. Many other hosts make them too. */
export function optimizeImageUrl<Url extends MaybeAddress>(url: Url, width = twoSeventhsOfWindow) {
  if (isFromCorvaneCDN(url)) return withQuery(url, { width, quality: 80 });
  return url && /\.(jpe?g|png)/.test(url) ? withQuery(url, { w: width }) : url;
}

/** The address without its query, by which pictures are compared. */
export const normalizeImageUrl = (url: MaybeAddress) => url?.split("?", 1)[0] ?? "";

export const isGifUrl = (url: MaybeAddress) => normalizeImageUrl(url).toLowerCase().endsWith(".gif");

interface PicturedProduct {
  featuredImage?: { url?: string | null } | null;
  defaultVariant?: { image?: { url?: string | null } | null } | null;
}

export const hasGifImage = (product: PicturedProduct | null | undefined) =>
  isGifUrl(product?.featuredImage?.url) || isGifUrl(product?.defaultVariant?.image?.url);

/** Without those that move. */
export const filterOutGifProducts = <Product extends PicturedProduct>(
  products: readonly Product[] | null | undefined,
) => (products ?? []).filter((product) => !hasGifImage(product));
