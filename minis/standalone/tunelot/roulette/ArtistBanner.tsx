/*
 * Draws an artist's card: picture, darkening layers, name and up to three products, sized from the
 * window. Mounting it also starts the search for the artist's colours, which `artistColors` keeps
 * for later callers. It is redrawn for another id or a new window size, not for a changed name or
 * picture of the same artist.
 */
import { FastImage, Text } from "@app/minis-sdk";
import { LinearGradient } from "expo-linear-gradient";
import { memo, useEffect } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { getArtistColor, getBrighterArtistColor } from "../artistColors";
import { calculateArtistNameFontSize } from "../fontSizes";
import type { Artist } from "../types";
import { ProductList } from "./ProductList";

/**
 * Shared with `ArtistBannerItem`, whose shade must have the same corners.
 */
export const BANNER_RADIUS = 20;
/** On larger windows banners would cover each other. */
const WIDEST_WINDOW = 500;

/** An artist's picture with their name and some of their products. */
export const ArtistBanner = memo(
  ({ artist: { id, name, images } }: { artist: Artist }) => {
    // The products' cards take 0.21 of this width as their percentage, held between 80 and 98: 390
    // gives 81.9, 320 gives 80.
    const window = useWindowDimensions();
    const imageUrl = images[0]?.url;
    // The store sheet takes these colours, and they take a moment.
    useEffect(() => {
      // The returned colour isn't used: the call is there to fill the cache. Without a picture it
      // stores nothing, so a later call can still load one.
      getArtistColor(id, imageUrl);
      getBrighterArtistColor(id, imageUrl);
    }, [id, imageUrl]);
    // A window of 390 gives a banner of 304.2 by about 217; one of 800 counts as 500 and gives 390
    // wide.
    return (
      <View style={[styles.banner, { width: Math.min(window.width, WIDEST_WINDOW) * 0.78 }]}>
        {imageUrl && <FastImage source={{ uri: imageUrl }} style={[StyleSheet.absoluteFill, styles.image]} />}
        <View style={styles.veil} />
        {/* Pictures can be as white as the name. */}
        <LinearGradient colors={["rgba(0, 0, 0, 0)", "rgba(0, 0, 0, 0.6)"]} style={StyleSheet.absoluteFill} />
        <View style={styles.content}>
          <Text
            color="text-fixed-light"
            fontWeight="700"
            letterSpacing={0.15}
            numberOfLines={2}
            ellipsizeMode="tail"
            // It is large, and the banner doesn't grow.
            maxFontSizeMultiplier={1}
            {...calculateArtistNameFontSize()}
          >
            {name}
          </Text>
          <View style={styles.products} pointerEvents="none">
            <ProductList
              artistName={name}
              maxProducts={3}
              cardWidthPercent={Math.min(98, Math.max(80, window.width * 0.21))}
              scrollable={false}
            />
          </View>
        </View>
      </View>
    );
  },
  (before, now) => before.artist.id === now.artist.id,
);

const styles = StyleSheet.create({
  banner: {
    aspectRatio: 1.4,
    justifyContent: "flex-end",
    overflow: "hidden",
    borderRadius: BANNER_RADIUS,
    backgroundColor: "#1C1C1C",
  },
  image: { borderRadius: BANNER_RADIUS },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: "rgba(0, 0, 0, 0.04)" },
  content: { paddingVertical: 10, paddingHorizontal: 16 },
  products: { marginVertical: 8 },
});
