import { Dimensions, PixelRatio, Platform } from "react-native";
import { isFromCorvaneCDN } from "@/core/endpoints";
import { addQueryString } from "@/core/url";
import type { ImageRecord } from "./imageRecord";
import { getResizedImageSize } from "./imageSizes";

type MaybeUrl = string | null | undefined;

const hasExtension = (url: MaybeUrl, extension: string) =>
  !!url &&
  url
    .replace(/[?#].*$/s, "")
    .toLowerCase()
    .endsWith(`.${extension}`);

export const isSvgImage = (url: MaybeUrl) => hasExtension(url, "svg");
export const isGifImage = (url: MaybeUrl) => hasExtension(url, "gif");

/** The pixels that `width` points take here. Beyond twice the points nobody sees a difference on Android. */
export function screenScaleMultiplier(width: number) {
  const ratio = PixelRatio.get();
  return Math.round(width * (Platform.OS === "ios" ? ratio : Math.min(ratio, 2)));
}

const withWidth = (url: string, width: number) =>
  addQueryString({ baseUrl: url, key: "width", value: String(screenScaleMultiplier(width)) });

/** Asks for exactly `width` points; pictures of other hosts come as they are. */
export const resizeImage = <Url extends MaybeUrl>(url: Url, width: number) =>
  isFromCorvaneCDN(url) ? withWidth(url, width) : url;

/** Asks whichever host for the size next to `width` points. */
export const getScaledReducedImageUrl = (url: string, width: number) =>
  withWidth(url, getResizedImageSize(width));

/** The address of a picture that fills `width` points; pictures of other hosts come as they are. */
export const resizeImageUrlForPixelRatio = <Url extends MaybeUrl>(url: Url, width: number) =>
  isFromCorvaneCDN(url) ? getScaledReducedImageUrl(url, width) : url;

export const resizeImageForPixelRatio = (image: ImageRecord | null | undefined, width: number) =>
  resizeImageUrlForPixelRatio(image?.url, width);

export const resizeImageForFullWidth = (image: ImageRecord | null | undefined) =>
  resizeImageForPixelRatio(image, Dimensions.get("window").width);

export interface SourceWithUri {
  readonly uri?: string;
  readonly headers?: Readonly<Record<string, string>>;
}

/** A remote picture, or one that comes with the app. */
export type ImageSource = SourceWithUri | number;

/** The address to load. Who wants less motion gets the still picture that our CDN keeps beside each GIF. */
export function getSourceURL({
  source,
  isReduceMotionEnabled,
}: {
  source: ImageSource | null | undefined;
  isReduceMotionEnabled: boolean;
}) {
  const uri = typeof source === "object" ? source?.uri : undefined;
  if (isReduceMotionEnabled && isFromCorvaneCDN(uri) && isGifImage(uri)) {
    return uri.replace(/^([^?#]*)gif(?=$|[?#])/, "$1jpg");
  }
  return uri;
}
