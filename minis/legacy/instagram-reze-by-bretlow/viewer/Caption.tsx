/*
 * Shows a post's text cut short and lets a press open or close it, with a shadow behind the
 * letters; whether it is open is kept for each caption by itself.
 */
import { Box, Text, Touchable } from "@app/minis-legacy-sdk";
import { useState } from "react";
import { ScrollView, StyleSheet } from "react-native";

/**
 * An opened caption grows up to this height and scrolls beyond it, so a long one can't fill the
 * page.
 */
const MAX_HEIGHT = 240;

/** Two lines, and all of them after a press. */
export function Caption({ text }: { text: string }) {
  const [isOpen, setOpen] = useState(false);
  return (
    <Box marginHorizontal="s">
      <ScrollView style={{ maxHeight: MAX_HEIGHT }} scrollEnabled={isOpen}>
        <Touchable accessibilityRole="button" aria-expanded={isOpen} onPress={() => setOpen(!isOpen)}>
          <Text
            variant="bodySmall"
            color="foregrounds-contrasting"
            numberOfLines={isOpen ? undefined : 2}
            style={styles.text}
          >
            {text}
          </Text>
        </Touchable>
      </ScrollView>
    </Box>
  );
}

// It can lie on a bright picture.
const styles = StyleSheet.create({ text: { textShadowColor: "rgba(0, 0, 0, 0.6)", textShadowRadius: 6 } });
