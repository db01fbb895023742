import { PixelRatio } from "react-native";
import { CDN_ORIGIN } from "@/core/endpoints";
import { addQueryString } from "@/core/url";

/** The address of a picture that is as wide as so many points. Pictures of other hosts come as they are. */
export function getResizedImageUrl(address: string, width: number) {
  if (!address.startsWith(CDN_ORIGIN)) return address;
  const pixels = String(PixelRatio.getPixelSizeForLayoutSize(width));
  return addQueryString({ baseUrl: address, key: "width", value: pixels });
}
