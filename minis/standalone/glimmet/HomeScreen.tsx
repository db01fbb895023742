import { Text, Touchable, useMinisDimensions, useSafeAreaInsets, useTextScaleSettings } from "@app/minis-sdk";
import { LinearGradient } from "expo-linear-gradient";
import { ScrollView, StyleSheet, View } from "react-native";
import { useSkinAnalysis } from "./analysis/useSkinAnalysis";
import { DeeplinkHandler } from "./DeeplinkHandler";
import { HomeIllustration } from "./HomeIllustration";
import { colors } from "./look";
import { PillButton } from "./PillButton";
import { useAppNavigation } from "./useAppNavigation";

const ILLUSTRATION_SIZE = 280;
/** Of the description's lines, at the usual text size. */
const LINE_WIDTH = 230;

export function HomeScreen() {
  const navigation = useAppNavigation();
  const { handleTakePhoto, handleChoosePhoto } = useSkinAnalysis();
  const { top, bottom } = useSafeAreaInsets();
  const { height } = useMinisDimensions();
  const { scaledDimension } = useTextScaleSettings();
  return (
    <LinearGradient colors={[colors.page, "#FFFBF8"]} style={styles.page}>
      <DeeplinkHandler />
      <ScrollView contentContainerStyle={[styles.content, { paddingTop: top, paddingBottom: bottom }]}>
        <View style={styles.header}>
          <Touchable onPress={() => navigation.navigate("History")} hitSlop={8} style={styles.history}>
            <Text variant="bodySmallBold" style={styles.dark}>
              History
            </Text>
          </Touchable>
        </View>
        <View style={styles.middle}>
          <View style={styles.illustration}>
            {/* Small phones and large texts leave room for the buttons, too. */}
            <HomeIllustration size={Math.min(ILLUSTRATION_SIZE, (height * 0.36) / scaledDimension(1))} />
          </View>
          <Text
            accessibilityRole="header"
            textAlign="center"
            fontSize={20}
            lineHeight={26}
            style={styles.subtitle}
          >
            Get to know your skin
          </Text>
          <Text
            textAlign="center"
            fontSize={16}
            lineHeight={22}
            style={[styles.description, { maxWidth: scaledDimension(LINE_WIDTH) }]}
          >
            A photo of your face shows which care suits it.
          </Text>
        </View>
        <View style={styles.buttons}>
          <PillButton variant="white" icon="camera" text="Take a photo" onPress={handleTakePhoto} />
          <PillButton variant="clear" icon="photo" text="Choose a photo" onPress={handleChoosePhoto} />
        </View>
      </ScrollView>
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1 },
  header: { flexDirection: "row", justifyContent: "flex-end", paddingHorizontal: 16, paddingTop: 8 },
  history: {
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderRadius: 100,
    backgroundColor: "rgba(255, 255, 255, 0.7)",
  },
  middle: { flexGrow: 1, justifyContent: "center" },
  illustration: { alignSelf: "center", width: "80%", alignItems: "center", marginTop: 8 },
  subtitle: { color: "#666666", marginTop: 16, paddingHorizontal: 24 },
  description: {
    alignSelf: "center",
    color: "#888888",
    marginHorizontal: 24,
    marginTop: 8,
    marginBottom: 40,
  },
  buttons: { gap: 12, paddingHorizontal: 24, paddingBottom: 40 },
  dark: { color: "#333333" },
});
