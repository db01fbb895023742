/*
 * Fills a sheet with a scrolling account of one palette and keeps a close button fixed above it.
 * The palette arrives whole as a prop, so its texts and swatches are there at once. The products
 * are fetched by the palette's id in a component of their own, and the rest doesn't wait for them.
 * No background is drawn here: the texts are light, so whoever opens the sheet must put a dark
 * enough colour behind them.
 */
import { Image, PlaceholderBox, ProductCard, SheetCloseButton, Shelf, Text } from "@app/minis-sdk";
import { ScrollView, StyleSheet, View } from "react-native";
import type { Palette } from "../palettes/types";
import { useProductsInColors } from "./useProductsInColors";

interface Props {
  palette: Palette;
  onClose: () => void;
}

/**
 * Used for the placeholder and for the cards, so the first card comes in at the placeholder's
 * width.
 */
const CARD = 148;

/** All about a palette, on its own colour. */
export function PaletteInfo({ palette, onClose }: Props) {
  const { title, seasonLogoUrl, description, bestColors, neutrals, metals, patterns } = palette;
  // Each key is both the heading on screen and the React key, and the order here is the order
  // shown.
  const facts = { Neutrals: neutrals, Metals: metals, Patterns: patterns };
  return (
    <View style={styles.filling}>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.section}>
          {seasonLogoUrl && <Image source={{ uri: seasonLogoUrl }} style={styles.logo} />}
          <Text variant="heroSmall" color="text-fixed-light" accessibilityRole="header">
            {title}
          </Text>
          <Text variant="bodyLarge" color="text-fixed-light">
            {description}
          </Text>
        </View>
        <View style={styles.section}>
          <Text variant="sectionTitle" color="text-fixed-light" accessibilityRole="header">
            Your best colors
          </Text>
          <View style={styles.colors}>
            {bestColors.colors.map(({ name, hex = "#000000" }) => (
              <View key={name} style={styles.color}>
                <View style={[styles.swatch, { backgroundColor: hex }]} />
                <Text variant="caption" color="text-fixed-light">
                  {name}
                </Text>
              </View>
            ))}
          </View>
        </View>
        <View style={styles.section}>
          {Object.entries(facts).map(([name, fact]) => (
            <View key={name}>
              <Text variant="captionBold" color="text-fixed-light">
                {name}
              </Text>
              <Text variant="bodyLarge" color="text-fixed-light">
                {fact}
              </Text>
            </View>
          ))}
        </View>
        <Products paletteId={palette.id} />
      </ScrollView>
      <View style={styles.close}>
        <SheetCloseButton variant="overlay" touchDiameter={32} accessibilityLabel="Close" onClose={onClose} />
      </View>
    </View>
  );
}

/**
 * Undefined products show the placeholder, an empty list removes the whole section, heading
 * included, and anything else fills the shelf. A failed load also gives an empty list, so the user
 * sees no error.
 */
function Products({ paletteId }: { paletteId: string }) {
  const products = useProductsInColors(paletteId);
  // It stands last: nothing moves when it goes.
  if (products?.length === 0) return null;
  // The heading is drawn in both remaining cases, so it stays in place when the shelf replaces the
  // placeholder.
  return (
    <View style={styles.products}>
      <View style={styles.section}>
        <Text variant="sectionTitle" color="text-fixed-light" accessibilityRole="header">
          Wear them
        </Text>
      </View>
      {products ? (
        <Shelf
          data={products}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => (
            <View style={styles.card}>
              <ProductCard product={item} variant="priceOverlay" sectionId="PALETTE_PRODUCTS" />
            </View>
          )}
        />
      ) : (
        <View style={styles.section}>
          <PlaceholderBox width={CARD} height={CARD} borderRadius="radius-12" />
        </View>
      )}
    </View>
  );
}

/**
 * Three swatches share a row, as 3 × 33.3% is 99.9%. The space between them is padding inside each
 * one; a column gap would push the sum over 100% and wrap the third.
 */
const styles = StyleSheet.create({
  filling: { flex: 1 },
  content: { gap: 32, paddingTop: 24, paddingBottom: 32 },
  section: { gap: 12, paddingHorizontal: 20 },
  logo: { width: 48, height: 48 },
  colors: { flexDirection: "row", flexWrap: "wrap", rowGap: 16 },
  color: { width: "33.3%", paddingRight: 8, gap: 4 },
  swatch: {
    height: 56,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: "rgba(255, 255, 255, 0.3)",
  },
  products: { gap: 12 },
  card: { width: CARD },
  close: { position: "absolute", top: 16, right: 16 },
});
