/*
 * Shows the opening page: a fan of three palette cards, a title and the button that leads to the
 * Photo screen. The cards shrink with the screen's height so that texts and button keep their
 * room, and what still doesn't fit can be scrolled. The fan is hidden from screen readers, being
 * only decoration.
 */
import { hideFromAccessibility, Text, useMinisDimensions } from "@app/minis-sdk";
import { ScrollView, StyleSheet, View } from "react-native";
import { GettingStartButton } from "./PillButton";
import { getSeasonBackgroundColor, getSeasonLabel } from "./palettes/content";
import { CARD_SIZE, cardStyle, PaletteFace } from "./palettes/PaletteFace";
import { Screen } from "./Screen";
import { useAppNavigation } from "./useAppNavigation";
import { useHandleDeeplink } from "./useHandleDeeplink";

/** The last one lies on top. */
const fan = [
  { paletteId: "light-summer", shift: -0.4, turn: "-14deg" },
  { paletteId: "bright-spring", shift: 0.4, turn: "14deg" },
  { paletteId: "deep-winter", shift: 0, turn: "0deg", title: getSeasonLabel("deep-winter") },
];
/** Of a screen's height, texts and button take so much. */
const REST = 330;

export function OnboardScreen() {
  useHandleDeeplink();
  const navigation = useAppNavigation();
  const { height } = useMinisDimensions();
  // Kept between 0.5 and 1. A height of 600 leaves 270 for a card of 380, so about 0.71; 900 would
  // give 1.5 and is held at 1; 480 would give 0.39 and is raised to 0.5.
  const scale = Math.min(1, Math.max(0.5, (height - REST) / CARD_SIZE.height));
  // The move comes before the scale in the transform, so it isn't shrunk with the card and has to
  // be multiplied by scale itself: 0.4 of 280 is 112 at full size and 56 at half.
  return (
    <Screen>
      <ScrollView contentContainerStyle={styles.content} alwaysBounceVertical={false}>
        <View style={[styles.art, { minHeight: CARD_SIZE.height * scale }]} {...hideFromAccessibility(true)}>
          {fan.map(({ paletteId, shift, turn, title }) => (
            <View
              key={paletteId}
              style={[
                cardStyle,
                styles.card,
                {
                  backgroundColor: getSeasonBackgroundColor(paletteId),
                  transform: [{ translateX: shift * scale * CARD_SIZE.width }, { rotate: turn }, { scale }],
                },
              ]}
            >
              <PaletteFace paletteId={paletteId} title={title} />
            </View>
          ))}
        </View>
        <View style={styles.texts}>
          <Text
            variant="heroBold"
            color="text-fixed-light"
            textAlign="center"
            accessibilityRole="header"
            maxFontSizeMultiplier={1.5}
          >
            Find your perfect palette
          </Text>
          <Text variant="bodyLarge" color="text-fixed-light-secondary" textAlign="center">
            One photo tells which of the twelve color seasons is yours.
          </Text>
        </View>
        <GettingStartButton onPress={() => navigation.navigate("Photo")} />
      </ScrollView>
    </Screen>
  );
}

/**
 * Absolute cards lie over one another and give their parent no height, hence the minHeight on the
 * art.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, padding: 24, gap: 24 },
  art: { flexGrow: 1, alignItems: "center", justifyContent: "center" },
  card: { position: "absolute" },
  texts: { gap: 12 },
});
