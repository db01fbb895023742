import { iconsMap, Touchable, useSafeAreaInsets } from "@app/minis-legacy-sdk";
import type { BottomTabBarProps } from "@react-navigation/bottom-tabs";
import { LinearGradient } from "expo-linear-gradient";
import { Platform, StyleSheet, View } from "react-native";
import { PlusThemeButton } from "./ThemeButton";
import { customTheme } from "./theme";
import { useAppNavigation } from "./useAppNavigation";

const tabs = [
  { name: "Feed", label: "Boards", Drawing: iconsMap.home },
  { name: "Profile", label: "Your boards", Drawing: iconsMap["profile-user"] },
] as const;

/** The ways to the feed and the profile, and between them the one to a new board. */
export function BottomPanel({ state, navigation }: BottomTabBarProps) {
  const { navigate } = useAppNavigation();
  const { bottom } = useSafeAreaInsets();
  const current = state.routes[state.index]?.name;
  const [feed, profile] = tabs.map(({ name, label, Drawing }) => (
    <Touchable
      key={name}
      accessibilityRole="tab"
      accessibilityLabel={label}
      aria-selected={name === current}
      onPress={() => navigation.navigate(name)}
      style={styles.tab}
    >
      <Drawing width={28} height={28} color={name === current ? "#ffffff" : "rgba(255, 255, 255, 0.7)"} />
    </Touchable>
  ));
  return (
    <View style={[styles.panel, { paddingBottom: bottom + 12 }]} pointerEvents="box-none">
      <BottomPanelBgGradient />
      {feed}
      <PlusThemeButton onPress={() => navigate("Canvas")} />
      {profile}
    </View>
  );
}

/** Darkens what scrolls under the panel. */
export function BottomPanelBgGradient() {
  const { bottom } = useSafeAreaInsets();
  const place = Platform.OS === "ios" ? { top: bottom + 30, height: bottom + 80 } : { top: 0, height: 120 };
  return (
    <LinearGradient
      colors={["rgba(0, 0, 0, 0)", "rgb(18, 18, 18)"]}
      pointerEvents="none"
      style={[styles.gradient, place]}
    />
  );
}

const styles = StyleSheet.create({
  panel: {
    position: "absolute",
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-evenly",
    // The gradient is dark where the buttons stand.
    paddingTop: 32,
    ...customTheme.bottomPanel,
  },
  gradient: { position: "absolute", left: 0, right: 0 },
  tab: { width: 64, height: 64, alignItems: "center", justifyContent: "center" },
});
