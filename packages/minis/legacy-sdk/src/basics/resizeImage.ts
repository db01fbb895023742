import { PixelRatio, Platform } from "react-native";
import { isFromCorvaneCDN } from "@/core/endpoints";
import { addQueryString } from "@/core/url";

/** Pictures are asked for a little larger than they are drawn. */
const OFFSET_PERCENTAGE = 0.05;
/** More than this nobody sees on Android's densest screens. */
const MAX_ANDROID_PIXEL_RATIO = 2;

/** The pixels to ask for when a picture is as wide as so many points. */
export function screenScaleMultiplier(width: number) {
  const points = Math.round(width * (1 + OFFSET_PERCENTAGE));
  if (Platform.OS === "ios") return PixelRatio.getPixelSizeForLayoutSize(points);
  return Math.round(points * Math.min(PixelRatio.get(), MAX_ANDROID_PIXEL_RATIO));
}

/** The address of a picture for a width in points. Pictures of other hosts come as they are. */
export function resizeImage<Url extends string | null | undefined>(url: Url, width: number) {
  if (!url || !isFromCorvaneCDN(url)) return url;
  return addQueryString({ baseUrl: url, key: "width", value: String(screenScaleMultiplier(width)) });
}
