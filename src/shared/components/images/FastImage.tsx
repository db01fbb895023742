import { Image, type ImageProps } from "expo-image";
import { useState } from "react";
import { Platform, type ViewProps } from "react-native";
import { useReducedMotion } from "react-native-reanimated";
import { useRetryOnceConnected } from "@/platform/connection/useRetryOnceConnected";
import { getSourceURL, type ImageSource } from "./imageUrls";

const contentFits = { cover: "cover", contain: "contain", stretch: "fill", center: "scale-down" } as const;

interface LoadedImage {
  /** Of the picture itself, in pixels. */
  readonly width: number;
  readonly height: number;
  /** Whether it is only a picture of another size that stands in. Those load without a word: always false. */
  readonly fromCustomCache: boolean;
}

export interface FastImageProps extends Omit<ViewProps, "children" | "style"> {
  source?: ImageSource | null;
  /** Default "cover". */
  resizeMode?: keyof typeof contentFits;
  style?: ImageProps["style"];
  tintColor?: string;
  /** In points; 0 is sharp. */
  blurRadius?: number;
  onLoad?: (loaded: LoadedImage) => void;
  onError?: (event: { error: string }) => void;
  /** After a load and after a failure. */
  onLoadEnd?: () => void;
  /** For pictures that are larger or smaller than their place on purpose. Nothing warns of those yet. */
  disableLargeImageWarning?: boolean;
  disableSmallImageWarning?: boolean;
}

/** A picture without words is a decoration. Browsers would read its address. */
const noWords = Platform.OS === "web" ? "" : undefined;

type Preview = Pick<ImageProps, "placeholder" | "transition" | "recyclingKey">;

/**
 * A picture that the phone keeps. Screens take `FastImageBox`, or `FastImageWithCachedPreview` where no theme
 * tokens are needed.
 */
export function FastImage({
  source,
  resizeMode = "cover",
  onLoad,
  onError,
  accessibilityLabel = noWords,
  disableLargeImageWarning,
  disableSmallImageWarning,
  ...props
}: FastImageProps & Preview) {
  const isReduceMotionEnabled = useReducedMotion();
  const [attempt, setAttempt] = useState(1);
  const [failedAttempt, setFailedAttempt] = useState(0);
  useRetryOnceConnected(failedAttempt === attempt, () => setAttempt(attempt + 1));
  return (
    <Image
      {...props}
      accessibilityLabel={accessibilityLabel}
      // The platform's view asks for an address once.
      key={attempt}
      source={
        source && typeof source === "object"
          ? { ...source, uri: getSourceURL({ source, isReduceMotionEnabled }) }
          : source
      }
      contentFit={contentFits[resizeMode]}
      placeholderContentFit={contentFits[resizeMode]}
      onError={(event) => {
        setFailedAttempt(attempt);
        onError?.(event);
      }}
      onLoad={
        onLoad && (({ source: { width, height } }) => onLoad({ width, height, fromCustomCache: false }))
      }
    />
  );
}
