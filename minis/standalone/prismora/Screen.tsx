/*
 * Fills the screen with a background colour and sets the status bar's style, with light bar
 * content and the theme's background unless told otherwise.
 */
import { SafeAreaView } from "@app/minis-sdk";
import type { ReactNode } from "react";
import { StatusBar, type StatusBarStyle, StyleSheet, View } from "react-native";
import { miniTheme } from "./theme";

interface Props {
  children?: ReactNode;
  backgroundColor?: string;
  barStyle?: StatusBarStyle;
  /** Keeps clear of the phone's bars and notches. Default true. */
  useSafeArea?: boolean;
}

export function Screen({
  children,
  backgroundColor = miniTheme.colors.background,
  barStyle = "light-content",
  useSafeArea = true,
}: Props) {
  // With a plain View the children reach under bars and notches, so they must add the insets
  // themselves, as BackButton does.
  const Container = useSafeArea ? SafeAreaView : View;
  return (
    <Container style={[styles.filling, { backgroundColor }]}>
      <StatusBar barStyle={barStyle} />
      {children}
    </Container>
  );
}

const styles = StyleSheet.create({ filling: { flex: 1 } });
