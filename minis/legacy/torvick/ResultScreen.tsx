/*
 * Shows the generated picture, whose address comes with the route, and a button that opens the
 * sheet for starting over. Until the picture has loaded, a spinner is seen in its place, or a
 * message if loading failed.
 */
import { Box, ImageBox, Spinner, Text } from "@app/minis-legacy-sdk";
import type { NativeStackScreenProps } from "@react-navigation/native-stack";
import { useState } from "react";
import { StyleSheet } from "react-native";
import { HeaderRestart } from "./headers/HeaderRestart";
import { RESTART_ICON } from "./icons";
import { LargeButton } from "./sheets/LargeButton";
import { useRestartSheet } from "./sheets/useRestartSheet";
import type { Routes } from "./types";
import { useProductTitle } from "./useProduct";

export function ResultScreen({ route }: NativeStackScreenProps<Routes, "Result">) {
  const openRestartSheet = useRestartSheet();
  const title = useProductTitle();
  // Set by the picture's own events; a later successful load takes the message away again.
  const [hasFailed, setFailed] = useState(false);
  // The spinner fills the same area and comes before the picture, so the loaded picture is drawn
  // over it and nothing has to remove it. In the opposite order it would lie on top of the result.
  return (
    <Box flex={1} padding="gutter" gap="s">
      <HeaderRestart />
      <Box flex={1}>
        <Box style={StyleSheet.absoluteFill} alignItems="center" justifyContent="center">
          {hasFailed ? (
            <Text textAlign="center">The picture didn’t load. Check your connection.</Text>
          ) : (
            <Spinner size="large" />
          )}
        </Box>
        <ImageBox
          source={{ uri: route.params.resultImageUrl }}
          accessible
          accessibilityRole="image"
          accessibilityLabel={`You in ${title}`}
          flex={1}
          borderRadius="l"
          onLoad={() => setFailed(false)}
          onError={() => setFailed(true)}
        />
      </Box>
      <LargeButton text="Start over" leftIcon={RESTART_ICON} onPress={openRestartSheet} />
    </Box>
  );
}
