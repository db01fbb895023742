/*
 * Draws a row with a back button and, beside it, whatever the page passes as children. The row
 * itself takes no touches, so what lies beneath can still be pressed between its items.
 */
import { type ColorToken, useSafeAreaInsets } from "@app/minis-sdk";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { RoundButton } from "./RoundButton";
import { useAppNavigation } from "./useAppNavigation";

/**
 * Least space above the button: an inset of 0 gives 12, one of 47 stays 47.
 */
const MIN_TOP = 12;

interface Props {
  /** Of the button, for pages that are not dark. */
  iconColor?: ColorToken;
  children?: ReactNode;
}

/** The way back, above everything else. */
export function Header({ iconColor, children }: Props) {
  const navigation = useAppNavigation();
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.header, { paddingTop: Math.max(top, MIN_TOP) }]} pointerEvents="box-none">
      <RoundButton
        icon="arrow-left"
        iconColor={iconColor}
        accessibilityLabel="Go back"
        onPress={() => navigation.goBack()}
      />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { zIndex: 2, flexDirection: "row", alignItems: "center", gap: 12, paddingHorizontal: 16 },
});
