/*
 * Draws a palette's logo, optional title and up to nine colours, and holds the card size and shape
 * that the onboarding fan and the loading deck share.
 */
import { Image, Text } from "@app/minis-sdk";
import { StyleSheet, View } from "react-native";
import { getColorContent } from "./content";

interface Props {
  paletteId: string;
  /** Default: no name. */
  title?: string;
}

/** What a palette's card shows, whatever it lies on. */
export function PaletteFace({ paletteId, title }: Props) {
  const { colorPalettes, seasonLogoUrl } = getColorContent(paletteId);
  return (
    <View style={styles.face}>
      <Image source={{ uri: seasonLogoUrl }} style={styles.logo} />
      {title && (
        // Part of a picture: it doesn't grow with the user's text.
        <Text
          variant="headerBold"
          color="text-fixed-light"
          allowFontScaling={false}
          maxFontSizeMultiplier={1}
        >
          {title}
        </Text>
      )}
      <View style={styles.colors}>
        {colorPalettes.slice(0, 9).map(({ name, hex }) => (
          <View key={name} style={[styles.color, { backgroundColor: hex }]} />
        ))}
      </View>
    </View>
  );
}

/**
 * The fan's scale and the deck's camera also reckon with this size.
 */
export const CARD_SIZE = { width: 280, height: 380 } as const;

export const cardStyle = { ...CARD_SIZE, borderRadius: 28, overflow: "hidden" } as const;

/**
 * Three colours fill a row exactly: 280 less two paddings of 24 is 232, and 3 × 72 plus 2 × 8 is
 * 232 too. A wider colour, gap or padding would leave only two in a row.
 */
const styles = StyleSheet.create({
  face: { flex: 1, padding: 24, gap: 12 },
  logo: { width: 48, height: 48 },
  colors: { flex: 1, flexDirection: "row", flexWrap: "wrap", gap: 8, alignContent: "flex-end" },
  color: { width: 72, height: 64, borderRadius: 14 },
});
