import { useMemo } from "react";
import { Platform } from "react-native";
import { FastImage, type FastImageProps } from "./FastImage";
import { imagePreviewCache } from "./previewCache";
import { getThumbhashDataURL } from "./thumbhash";

export interface ImagePreviewProps {
  /** Base64. */
  thumbhash?: string | null;
  /** The address of any other preview, such as an already decoded thumbhash. */
  thumbhashDataURL?: string | null;
}

interface FastImageWithCachedPreviewProps extends FastImageProps, ImagePreviewProps {}

const FADE_IN = 200;

/** Until its picture has loaded, shows the same picture in a size that the phone has, or else the thumbhash. */
export function FastImageWithCachedPreview({
  source,
  thumbhash,
  thumbhashDataURL,
  onLoad,
  ...props
}: FastImageWithCachedPreviewProps) {
  const uri = typeof source === "object" ? source?.uri : undefined;
  // Kept while the address stays: once it has loaded, the answer would be another one.
  const preview = useMemo(
    () => previewOf(uri, thumbhash, thumbhashDataURL),
    [uri, thumbhash, thumbhashDataURL],
  );
  return (
    <FastImage
      {...props}
      {...preview}
      source={source}
      onLoad={(loaded) => {
        if (uri) imagePreviewCache.addUrl(uri);
        onLoad?.(loaded);
      }}
    />
  );
}

function previewOf(uri: string | undefined, thumbhash?: string | null, thumbhashDataURL?: string | null) {
  const loaded = uri ? imagePreviewCache.load(uri) : null;
  const standIn = loaded === uri ? thumbhashDataURL : (loaded ?? thumbhashDataURL);
  return {
    placeholder: standIn ? { uri: standIn } : previewOfHash(thumbhash),
    // What the phone has should be there at once, as in a list that scrolls back.
    transition: loaded ? 0 : FADE_IN,
    // A recycled row must not show the picture of the row before.
    recyclingKey: uri && imagePreviewCache.stripParams(uri),
  };
}

/** The browser's image view would decode the hash again each time, and throws on a text that is no Base64. */
function previewOfHash(thumbhash: string | null | undefined) {
  if (!thumbhash) return undefined;
  if (Platform.OS !== "web") return { thumbhash };
  const uri = getThumbhashDataURL(thumbhash);
  return uri ? { uri } : undefined;
}
