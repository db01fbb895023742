import { Image, useMinisDimensions } from "@app/minis-sdk";
import { memo, useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { fitInto } from "./opaqueBounds";
import { useNonTransparentImg } from "./useNonTransparentImg";

const SHARE = 0.58;

interface Props {
  uri: string;
  /** Once the outfit is to be seen. */
  onLoad?: () => void;
  /** It tries again by itself only once a lost connection is back. */
  onError?: () => void;
  /** Of the size that just fits. */
  safetyScale?: number;
  /** In points. By default most of the mini. */
  width?: number;
  height?: number;
}

/** A cut-out, as large as its box lets it be. All outfits have one size, whatever their pictures leave empty. */
export const TrimmedOutfitImage = memo(({ uri, onLoad, onError, safetyScale, ...size }: Props) => {
  const mini = useMinisDimensions();
  const { width = mini.width * SHARE, height = mini.height * SHARE } = size;
  const [loaded, setLoaded] = useState<string>();
  const scan = useNonTransparentImg(loaded === uri ? uri : undefined);
  const isKnown = scan !== undefined;
  useEffect(() => {
    if (isKnown) onLoad?.();
  }, [isKnown, onLoad]);
  return (
    <View style={[styles.box, { width, height }]}>
      <Image
        source={{ uri }}
        testID="OutfitPicture"
        resizeMode="contain"
        onLoad={() => setLoaded(uri)}
        onError={onError}
        // Until its visible part is known, it would flash up too small or too large.
        style={[
          styles.picture,
          scan ? fitInto({ width, height }, scan, scan.bounds, safetyScale) : { width, height },
          { opacity: isKnown ? 1 : 0 },
        ]}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  box: { alignSelf: "center", overflow: "hidden" },
  picture: { position: "absolute" },
});
