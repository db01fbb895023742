/*
 * Shows the partner's returns portal in a web view that fills the screen, at an address built from
 * the order's data. One progress value decides what lies over the view: a spinner, a text after a
 * failure, or nothing once a page has loaded.
 */
import { Box, SafeAreaView, Spinner, Text, useMinisParams, useTheme, WebView } from "@app/minis-legacy-sdk";
import { useState } from "react";
import { StatusBar, StyleSheet } from "react-native";
import { buildPortalUrl, type ExtensionData, getBrandData } from "./returnsOf";

/** The partner's portal. Every page that it leads to stays here. */
export function App() {
  const { colors } = useTheme();
  // Null, undefined and unreadable JSON all end in an address with empty values.
  const extensionData = useMinisParams().extensionData as ExtensionData | null | undefined;
  // Nothing sets this back to "loading", so pages opened later in the portal bring no spinner.
  const [progress, setProgress] = useState<"loading" | "loaded" | "failed">("loading");
  return (
    <SafeAreaView style={{ flex: 1, backgroundColor: colors["backgrounds-regular"] }}>
      <StatusBar barStyle="dark-content" />
      <WebView
        source={{ uri: buildPortalUrl(getBrandData(extensionData ?? {}) ?? {}) }}
        onLoad={() => setProgress("loaded")}
        onError={() => setProgress("failed")}
      />
      {progress !== "loaded" && (
        <Box style={StyleSheet.absoluteFill} alignItems="center" justifyContent="center" padding="gutter">
          {progress === "loading" ? (
            <Spinner size="large" />
          ) : (
            <Text textAlign="center">The page didn’t load. Check your connection and open it again.</Text>
          )}
        </Box>
      )}
    </SafeAreaView>
  );
}
