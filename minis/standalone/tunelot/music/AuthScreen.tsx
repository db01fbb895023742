/*
 * Shows the sign-in page in a `LivePage` and watches for its answer. Addresses that the page goes
 * to, and messages from the redirect page, run through `follow`, which leaves on a refusal and
 * otherwise hands them to `useSpotifyAuth`. Once that has a token, stored or new, the navigation
 * is reset to the artists.
 */
import { Icon, LivePage, parseUrl, SafeAreaView, Spinner, Text, Touchable } from "@app/minis-sdk";
import { useEffect, useState } from "react";
import { StatusBar, StyleSheet, View } from "react-native";
import { Notice } from "../Notice";
import { useAppNavigation } from "../useAppNavigation";
import { SPOTIFY_CONFIG } from "./spotifyConfig";
import { useSpotifyAuth } from "./useSpotifyAuth";

/**
 * The path and query are dropped, so two pages of one host compare as equal.
 */
function originOf(address: string) {
  const { protocol, host } = parseUrl(address);
  return `${protocol}//${host}`;
}

// The local server that stands in for Spotify has no certificate.
const origins = ["https://*", originOf(SPOTIFY_CONFIG.AUTH_ENDPOINT), originOf(SPOTIFY_CONFIG.REDIRECT_URI)];

/** Spotify's own sign-in page. */
export function AuthScreen() {
  const navigation = useAppNavigation();
  const { accessToken, getAuthUrl, handleAuthResponse } = useSpotifyAuth();
  const [authUrl, setAuthUrl] = useState<string>();
  // `getAuthUrl` makes a new `state` at each call, and only the last one is accepted. Calling it
  // while drawing would make the open page's answer worthless, so it runs in an effect, and
  // `getAuthUrl` stays the same function.
  useEffect(() => setAuthUrl(getAuthUrl()), [getAuthUrl]);

  const [attempt, setAttempt] = useState(0);
  const [progress, setProgress] = useState<"loading" | "loaded" | "failed">("loading");
  // The address stays, and with it the `state` that the answer must carry; the new key mounts the
  // page afresh.
  const tryAgain = () => {
    setProgress("loading");
    setAttempt(attempt + 1);
  };

  const hasToken = accessToken !== null;
  useEffect(() => {
    // A reset, unlike a push, leaves no sign-in screen to go back to.
    if (hasToken) navigation.reset({ index: 0, routes: [{ name: "Artists" }] });
  }, [hasToken, navigation]);

  const leave = () => navigation.popTo("Home");
  // Called for ordinary pages too: without a token in the address `handleAuthResponse` does
  // nothing and answers false.
  const follow = (url: string) => {
    if (url.includes("error=access_denied")) leave();
    else void handleAuthResponse(url);
  };

  return (
    <SafeAreaView style={styles.screen}>
      <StatusBar barStyle="light-content" />
      <View style={styles.header}>
        <Touchable accessibilityLabel="Back" onPress={leave} style={styles.back}>
          <Icon name="arrow-left" size="m" color="foregrounds-contrasting" />
        </Touchable>
        <Text variant="bodyLarge" color="text-fixed-light" accessibilityRole="header" style={styles.title}>
          Spotify Login
        </Text>
      </View>
      <View style={styles.page}>
        {progress === "failed" ? (
          <Notice message="Spotify's page didn't open." action="Try again" onPress={tryAgain} />
        ) : (
          <LivePage
            key={attempt}
            source={authUrl ? { uri: authUrl } : undefined}
            applicationName=""
            origins={origins}
            onLoad={() => setProgress("loaded")}
            onError={() => setProgress("failed")}
            onAddressChange={follow}
            // Browsers don't tell where a frame has gone, so the last page says it itself.
            onMessage={({ data, url }) => {
              // Other pages can send messages as well; theirs are dropped before the text is read
              // as an address.
              if (originOf(url) === originOf(SPOTIFY_CONFIG.REDIRECT_URI)) follow(data);
            }}
          />
        )}
        {progress === "loading" && (
          <View style={styles.loading} pointerEvents="none">
            <Spinner size="large" />
          </View>
        )}
      </View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: "#000000" },
  header: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    paddingVertical: 12,
    paddingHorizontal: 16,
    backgroundColor: "#121212",
    borderBottomWidth: 1,
    borderBottomColor: "#2A2A2A",
  },
  back: { padding: 8 },
  title: { flexShrink: 1, fontSize: 18 },
  page: { flex: 1, backgroundColor: "#FFFFFF" },
  loading: { ...StyleSheet.absoluteFill, alignItems: "center", justifyContent: "center" },
});
