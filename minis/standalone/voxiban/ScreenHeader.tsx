/*
 * Draws a row with a back button, the screen's title and room for further controls. The title
 * takes all the width that is left, which pushes the children to the right edge.
 */
import { IconButton, Text, useSafeAreaInsets } from "@app/minis-sdk";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { colors } from "./look";
import { useAppNavigation } from "./useAppNavigation";

interface Props {
  title: string;
  /** At the right edge. */
  children?: ReactNode;
}

/** The way back, and what the screen is about. */
export function ScreenHeader({ title, children }: Props) {
  // The button goes back one screen in the stack, wherever the user came from.
  const navigation = useAppNavigation();
  return (
    <View style={[styles.header, { paddingTop: useSafeAreaInsets().top + 8 }]}>
      <IconButton
        variant="plain"
        name="arrow-left"
        accessibilityLabel="Go back"
        onPress={() => navigation.goBack()}
      />
      <Text
        accessibilityRole="header"
        flex={1}
        fontSize={20}
        lineHeight={26}
        fontWeight="600"
        maxFontSizeMultiplier={1.5}
        style={{ color: colors.ink }}
      >
        {title}
      </Text>
      {children}
    </View>
  );
}

/**
 * The top padding is missing here because it depends on the device: the safe area's inset plus 8.
 */
const styles = StyleSheet.create({
  header: { flexDirection: "row", alignItems: "center", gap: 4, paddingHorizontal: 8, paddingBottom: 8 },
});
