import { PixelRatio } from "react-native";
import { isFromCorvaneCDN } from "@/core/endpoints";
import { addQueryString } from "@/core/url";

/** The address of a picture that is as wide as so many points. Pictures of other hosts come as they are. */
export function getResizedImageUrl(address: string, width: number) {
  if (!isFromCorvaneCDN(address)) return address;
  const pixels = String(PixelRatio.getPixelSizeForLayoutSize(width));
  return addQueryString({ baseUrl: address, key: "width", value: pixels });
}
