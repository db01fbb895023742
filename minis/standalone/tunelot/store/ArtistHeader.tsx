/*
 * Shows an artist's picture, if there is one, centred above the name, with sizes that the caller
 * chooses.
 */
import { Image, Text } from "@app/minis-sdk";
import { StyleSheet, View } from "react-native";
import type { Artist } from "../types";

interface Props {
  artist: Artist;
  /**
   * Without it the picture and its shadow are left out, and the name moves up, with a top margin
   * of 10 in place of 20.
   */
  artistImageUrl?: string;
  /**
   * The picture is smaller than this: 390 gives a width of 390 / 1.13, about 345 points, and a
   * height of 390 / 1.68, about 232.
   */
  imageSize: number;
  artistNameFontSize: number;
  artistNameLineHeight: number;
}

export const ArtistHeader = ({
  artist,
  artistImageUrl,
  imageSize,
  artistNameFontSize,
  artistNameLineHeight,
}: Props) => (
  <View style={styles.header}>
    {artistImageUrl && (
      <View style={[styles.shadow, { width: imageSize / 1.13, height: imageSize / 1.68 }]}>
        <Image source={{ uri: artistImageUrl }} style={styles.image} />
      </View>
    )}
    <Text
      accessibilityRole="header"
      color="text-fixed-light"
      fontWeight="700"
      fontSize={artistNameFontSize}
      lineHeight={artistNameLineHeight}
      maxFontSizeMultiplier={1.3}
      style={[styles.name, { marginTop: artistImageUrl ? 20 : 10 }]}
    >
      {artist.name}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  header: { width: "100%", alignItems: "center", marginTop: 35 },
  // Clipped by itself, it would lose its shadow on iPhones.
  shadow: {
    borderRadius: 20,
    shadowColor: "#000000",
    shadowOffset: { width: 0, height: 8 },
    shadowOpacity: 0.28,
    shadowRadius: 40,
    elevation: 15,
  },
  image: { flex: 1, borderRadius: 20, overflow: "hidden" },
  name: { width: "88%", textAlign: "left" },
});
