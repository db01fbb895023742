import {
  getAvatarPlaceholderAbbreviation,
  Image,
  SafeAreaView,
  Spinner,
  Text,
  Touchable,
  useErrorToast,
  useSheet,
} from "@app/minis-sdk";
import { useEffect, useState } from "react";
import { StatusBar, StyleSheet, View } from "react-native";
import { useArtists } from "./ArtistsProvider";
import { extractBrighterColor } from "./artistColors";
import { LogoutModal } from "./LogoutModal";
import { NO_ARTISTS, useFetchTopArtists } from "./music/useFetchTopArtists";
import { useSpotifyAuth } from "./music/useSpotifyAuth";
import { useSpotifyUser } from "./music/useSpotifyUser";
import { Notice } from "./Notice";
import { ArtistRouletteBackground } from "./roulette/ArtistRouletteBackground";
import { useArtistStore } from "./store/useArtistStore";
import type { Artist } from "./types";
import { useAppNavigation } from "./useAppNavigation";

/** The artists of whoever has connected Spotify. */
export function ArtistsScreen() {
  const [attempt, setAttempt] = useState(0);
  return (
    <View style={styles.screen}>
      <StatusBar barStyle="light-content" />
      <TopArtists key={attempt} onTryAgain={() => setAttempt(attempt + 1)} />
    </View>
  );
}

function TopArtists({ onTryAgain }: { onTryAgain: () => void }) {
  const navigation = useAppNavigation();
  const { clearAuth } = useSpotifyAuth();
  const { clearArtists } = useArtists();
  const { artists, isLoading, error, isSignedOut } = useTopArtists();
  const openStore = useArtistStore();

  if (isSignedOut) {
    const connect = async () => {
      // The sign-in screen would find the ended token.
      await clearAuth().catch((failure) => console.log("Failed to remove an ended token:", failure));
      navigation.reset({ index: 1, routes: [{ name: "Home" }, { name: "Auth" }] });
      // The next account has others.
      clearArtists();
    };
    return (
      <Notice
        isOnDark
        message="Your connection to Spotify has ended."
        action="Connect Spotify"
        onPress={() => void connect()}
      />
    );
  }
  return (
    <>
      {artists.length > 0 ? (
        <ArtistRouletteBackground artists={artists} onArtistSelect={openStore} enableHaptic />
      ) : isLoading ? (
        <View style={styles.loading}>
          <Spinner size="large" light dark />
        </View>
      ) : (
        <Notice
          isOnDark
          message={
            error?.message === NO_ARTISTS
              ? "Spotify doesn't know your favorite artists yet. Listen to some music and come back."
              : "Your artists didn't load."
          }
          action="Try again"
          onPress={onTryAgain}
        />
      )}
      <Header />
    </>
  );
}

/** Keeps the mini's own list of them. */
function useTopArtists() {
  const { artists, setArtists, isLoading, setIsLoading } = useArtists();
  const { artists: fetched, hasArtists, error, isSignedOut } = useFetchTopArtists();
  useEffect(() => {
    if (!hasArtists) return;
    let isCurrent = true;
    setArtists(fetched);
    setIsLoading(false);
    void Promise.all(fetched.map(withColor)).then((colored) => isCurrent && setArtists(colored));
    return () => {
      isCurrent = false;
    };
  }, [fetched, hasArtists, setArtists, setIsLoading]);
  useEffect(() => setIsLoading(!error && !hasArtists), [error, hasArtists, setIsLoading]);
  return { artists, isLoading, error, isSignedOut };
}

/** Spotify tells no colours, so artists get that of their smallest picture. */
async function withColor(artist: Artist): Promise<Artist> {
  const imageUrl = artist.images.at(-1)?.url;
  if (!imageUrl) return artist;
  return extractBrighterColor(imageUrl).then(
    (color) => ({ ...artist, color }),
    () => artist,
  );
}

function Header() {
  const navigation = useAppNavigation();
  const { clearAuth } = useSpotifyAuth();
  const { clearArtists } = useArtists();
  const { profileImage, displayName } = useSpotifyUser();
  const { showErrorToast } = useErrorToast();
  const showSheet = useSheet();

  async function logout() {
    try {
      await clearAuth();
    } catch (error) {
      console.log("Failed to remove the token:", error);
      void showErrorToast({ message: "Spotify could not be disconnected. Please try again." });
      return;
    }
    navigation.popTo("Home");
    clearArtists();
  }
  const ask = () =>
    showSheet((dismiss) => (
      <LogoutModal
        displayName={displayName}
        onLogout={() => {
          dismiss();
          void logout();
        }}
      />
    ));

  return (
    <SafeAreaView edges={["top"]} style={styles.header} pointerEvents="box-none">
      <Text
        variant="sectionTitle"
        color="text-fixed-light"
        accessibilityRole="header"
        maxFontSizeMultiplier={1.6}
        style={styles.title}
      >
        Your artists
      </Text>
      <Touchable accessibilityLabel="Your Spotify account" hitSlop={4} style={styles.profile} onPress={ask}>
        {profileImage ? (
          <Image source={{ uri: profileImage }} style={styles.picture} />
        ) : (
          <Text variant="bodySmallBold" color="text-fixed-light" maxFontSizeMultiplier={1.3}>
            {getAvatarPlaceholderAbbreviation(displayName ?? "Spotify")}
          </Text>
        )}
      </Touchable>
    </SafeAreaView>
  );
}

const PICTURE = 40;

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: "hidden", backgroundColor: "#000000" },
  loading: { flex: 1, alignItems: "center", justifyContent: "center" },
  header: {
    position: "absolute",
    top: 0,
    width: "100%",
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    paddingHorizontal: 20,
  },
  title: { flex: 1, marginVertical: 16 },
  profile: {
    width: PICTURE,
    height: PICTURE,
    borderRadius: PICTURE / 2,
    alignItems: "center",
    justifyContent: "center",
    overflow: "hidden",
    backgroundColor: "rgba(255, 255, 255, 0.2)",
  },
  picture: { width: PICTURE, height: PICTURE },
});
