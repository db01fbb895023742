import { Image, type ImageProps } from "expo-image";
import { memo, useState } from "react";
import type { ViewProps } from "react-native";
import { StyleSheet } from "react-native";
import Animated, { type AnimatedProps } from "react-native-reanimated";
import { useRetryOnceConnected } from "@/platform/connection/useRetryOnceConnected";

const contentFits = { cover: "cover", contain: "contain", stretch: "fill", center: "scale-down" } as const;

export type ResizeMode = keyof typeof contentFits;

/** An address, or a file that is packaged with the app. */
export type MediaSource = number | { uri?: string | null; headers?: { [name: string]: string } };

export interface FastImageProps extends Omit<ViewProps, "children" | "style"> {
  source?: MediaSource | null;
  /** Default "cover". */
  resizeMode?: ResizeMode;
  style?: ImageProps["style"];
  tintColor?: string;
  /** In points; 0 is sharp. */
  blurRadius?: number;
  /** With the picture's own size in pixels. */
  onLoad?: (loaded: { width: number; height: number }) => void;
  onError?: (event: { error: string }) => void;
  /** After a load and after a failure. */
  onLoadEnd?: () => void;
}

/** What the platform's players and pictures take: they know no missing address. */
export const platformSource = (source: MediaSource | null | undefined) =>
  source && typeof source === "object" ? { ...source, uri: source.uri ?? undefined } : source;

/** A picture that the phone keeps, from any host. Minis take `Image`. */
export function FastImage({ source, resizeMode = "cover", onLoad, onError, ...props }: FastImageProps) {
  const [attempt, setAttempt] = useState(1);
  const [failedAttempt, setFailedAttempt] = useState(0);
  useRetryOnceConnected(failedAttempt === attempt, () => setAttempt(attempt + 1));
  return (
    <Image
      {...props}
      // The platform's view asks for an address once.
      key={attempt}
      source={platformSource(source)}
      contentFit={contentFits[resizeMode]}
      onLoad={onLoad && (({ source: { width, height } }) => onLoad({ width, height }))}
      onError={(event) => {
        setFailedAttempt(attempt);
        onError?.(event);
      }}
    />
  );
}

interface AnimatedFastImageProps
  extends Omit<FastImageProps, "style">,
    Pick<AnimatedProps<ViewProps>, "style" | "entering" | "exiting" | "layout"> {}

/** The same, for animated styles. */
export const AnimatedFastImage = memo(
  ({ style, entering, exiting, layout, ...image }: AnimatedFastImageProps) => (
    <Animated.View style={[styles.clipped, style]} entering={entering} exiting={exiting} layout={layout}>
      <FastImage {...image} style={StyleSheet.absoluteFill} />
    </Animated.View>
  ),
);

const styles = StyleSheet.create({ clipped: { overflow: "hidden" } });
