import { Text, useTextScaleSettings } from "@app/minis-legacy-sdk";
import { StyleSheet } from "react-native";
import type { Heading } from "./questions/content";

interface Props {
  question: Heading;
  /** On a card. */
  card?: boolean;
  /** A little smaller. */
  shrunk?: boolean;
  /** Has many lines. */
  huge?: boolean;
  /** Over pictures that are bright. */
  moreVisible?: boolean;
}

export function AurenzeHeading({ question, card, shrunk, huge, moreVisible }: Props) {
  const { fontScale } = useTextScaleSettings();
  const lines = huge ? 6 : shrunk ? 4 : 3;
  return (
    <Text
      accessibilityRole="header"
      color="opaque-white"
      textAlign="center"
      fontWeight="bold"
      numberOfLines={fontScale > 1.1 ? 10 : lines}
      ellipsizeMode="clip"
      maxFontSizeMultiplier={1.2}
      style={[card ? styles.card : shrunk ? styles.shrunk : styles.screen, moreVisible && styles.visible]}
    >
      {question.text}
    </Text>
  );
}

const styles = StyleSheet.create({
  screen: { fontSize: 37, lineHeight: 42 },
  shrunk: { fontSize: 36, lineHeight: 40 },
  card: { fontSize: 22, lineHeight: 25 },
  visible: { textShadowColor: "#000000", textShadowOffset: { width: 1, height: 1 }, textShadowRadius: 10 },
});
