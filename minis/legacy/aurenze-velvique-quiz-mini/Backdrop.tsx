import {
  hideFromAccessibility,
  Image,
  normalizeImageUrl,
  resizeImageUrlForPixelRatio,
  useMinisDimensions,
} from "@app/minis-legacy-sdk";
import { StyleSheet, View } from "react-native";

interface Props {
  url: string;
  /** Where it begins, and how high it is, as shares of the mini's height. */
  top: number;
  height: number;
}

/** A picture behind a whole screen, as wide as the mini. */
export function Backdrop({ url, top, height }: Props) {
  const room = useMinisDimensions();
  return (
    <View style={styles.behind} {...hideFromAccessibility(true)}>
      <Image
        source={{ uri: resizeImageUrlForPixelRatio(normalizeImageUrl(url), room.width) }}
        style={{ top: top * room.height, width: room.width, height: height * room.height }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  behind: { ...StyleSheet.absoluteFill, overflow: "hidden", pointerEvents: "none" },
});
