/*
 * Lays a card over a dimmed, full-size touchable that closes it. The backdrop is a sibling drawn
 * before the card, not its parent, so a press on the card doesn't reach it.
 */
import { Box, Touchable } from "@app/minis-legacy-sdk";
import type { ReactNode } from "react";
import { StyleSheet } from "react-native";

interface Props {
  dismiss: () => void;
  children: ReactNode;
}

/** A card in the middle of the screen. A press beside it closes it. */
export const Dialog = ({ dismiss, children }: Props) => (
  <Box style={[StyleSheet.absoluteFill, styles.screen]} accessibilityViewIsModal>
    <Touchable
      activeOpacity={1}
      accessibilityLabel="Close"
      onPress={dismiss}
      style={[StyleSheet.absoluteFill, styles.backdrop]}
    />
    <Box padding="m" backgroundColor="opaque-white" style={styles.card}>
      {children}
    </Box>
  </Box>
);

/**
 * The screen's padding keeps the card, which may grow to the full width, off the edges.
 */
const styles = StyleSheet.create({
  screen: { alignItems: "center", justifyContent: "center", padding: 16 },
  backdrop: { backgroundColor: "rgba(0, 0, 0, 0.3)" },
  card: { borderRadius: 32, maxWidth: "100%" },
});
