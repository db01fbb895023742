import { TOVO } from "@app/minis-platform/partners";
import { Text, Touchable, useReportInteraction, useSafeAreaInsets, Video } from "@app/minis-sdk";
import { useEffect } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import Animated, { FadeIn } from "react-native-reanimated";
import { useOutfits } from "./outfits/OutfitProvider";
import { useAppNavigation } from "./useAppNavigation";

const FILM = `${TOVO.server}/cdn/lookbook-1.mp4`;

export function EntryScreen() {
  const navigation = useAppNavigation();
  const reportInteraction = useReportInteraction();
  const { loadOutfits } = useOutfits();
  const { top, bottom } = useSafeAreaInsets();
  useEffect(() => {
    void loadOutfits();
  }, [loadOutfits]);

  function open() {
    reportInteraction({ interactionType: "entry_button", interactionValue: "open_calendar_pressed" });
    // The calendar is the mini's home: going back from it leaves the mini.
    navigation.replace("Calendar.Home", { isFirstLoad: true });
  }

  return (
    <Animated.View entering={FadeIn} style={styles.panel}>
      <ScrollView
        alwaysBounceVertical={false}
        contentContainerStyle={[styles.column, { paddingTop: top, paddingBottom: bottom }]}
      >
        <View style={styles.title}>
          <Text
            accessibilityRole="header"
            fontSize={48}
            lineHeight={56}
            fontWeight="bold"
            letterSpacing={1.5}
            maxFontSizeMultiplier={1.3}
            style={styles.black}
          >
            Wardly
          </Text>
        </View>
        <View style={styles.filmArea}>
          <View style={styles.film}>
            <Video source={{ uri: FILM }} muted repeat resizeMode="cover" style={StyleSheet.absoluteFill} />
          </View>
        </View>
        <View style={styles.buttonArea}>
          <Touchable accessibilityRole="button" onPress={open} style={styles.button}>
            <Text
              fontSize={22}
              lineHeight={28}
              fontWeight="600"
              textAlign="center"
              maxFontSizeMultiplier={1.6}
              style={styles.label}
            >
              Open my calendar
            </Text>
          </Touchable>
        </View>
      </ScrollView>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  panel: {
    flex: 1,
    overflow: "hidden",
    backgroundColor: "#F0F0EC",
    borderBottomLeftRadius: 40,
    borderBottomRightRadius: 40,
  },
  column: { flexGrow: 1, justifyContent: "space-between" },
  title: { alignItems: "center", marginTop: 24, marginBottom: 16 },
  black: { color: "#000000" },
  filmArea: { flexGrow: 1, minHeight: 240, alignItems: "center", marginHorizontal: 20, elevation: 8 },
  film: {
    flexGrow: 1,
    width: "100%",
    borderRadius: 20,
    overflow: "hidden",
    backgroundColor: "#F0F0EC",
  },
  buttonArea: {
    width: "100%",
    alignItems: "center",
    paddingTop: 20,
    paddingHorizontal: 20,
    paddingBottom: 40,
  },
  button: {
    minWidth: 250,
    paddingVertical: 15,
    paddingHorizontal: 40,
    borderRadius: 30,
    backgroundColor: "#FFFFFF",
  },
  label: { color: "#613EE5" },
});
