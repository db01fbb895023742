import { Platform } from "react-native";
import { isFromCorvaneCDN } from "@/core/endpoints";
import { addQueryString } from "@/core/url";
import { type ImageSource, isGifImage, isSvgImage } from "./imageUrls";

export function supportsWebpFormat() {
  const version = Number.parseInt(String(Platform.Version), 10);
  if (Platform.OS === "ios") return version >= 14;
  return Platform.OS === "android" && version >= 18;
}

interface SourceProps {
  source?: ImageSource | null;
  useCachedPreview?: boolean;
}

/**
 * Asks for WebP where the phone shows it, and for our own SVG files as PNG. Whoever says
 * `useCachedPreview={true}` gets the source as it is; leaving the prop out does not mean the same.
 */
export function modifySourceIfNecessary<Props extends SourceProps>(props: Props): Props {
  const { source, useCachedPreview } = props;
  if (useCachedPreview || typeof source !== "object" || !source?.uri) return props;

  const { uri } = source;
  if (isSvgImage(uri)) {
    if (!isFromCorvaneCDN(uri)) return props;
    return { ...props, source: { uri: addQueryString({ baseUrl: uri, key: "format", value: "png" }) } };
  }
  if (isGifImage(uri) || !supportsWebpFormat()) return props;
  return { ...props, source: { headers: { Accept: "image/webp,image/*,*/*;q=0.8" }, ...source } };
}
