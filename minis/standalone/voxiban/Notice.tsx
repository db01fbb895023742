/*
 * Fills the screen with a title, a message and up to two buttons, one for each callback that is
 * given. The live region lets a screen reader tell the texts when they change without the user
 * moving to them.
 */
import { Button, Text, useSafeAreaInsets } from "@app/minis-sdk";
import { ScrollView, StyleSheet, View } from "react-native";
import { BACKDROP, colors } from "./look";

/**
 * Without either callback only the texts are shown.
 */
interface Props {
  title: string;
  message: string;
  onTryAgain?: () => void;
  onGoBack?: () => void;
}

/** In place of what can't be shown. */
export function Notice({ title, message, onTryAgain, onGoBack }: Props) {
  // The page reaches under the system bars, so their insets are added to its own padding: an inset
  // of 47 gives 67 at the top.
  const { top, bottom } = useSafeAreaInsets();
  return (
    <ScrollView
      style={styles.page}
      contentContainerStyle={[styles.content, { paddingTop: top + 20, paddingBottom: bottom + 20 }]}
      alwaysBounceVertical={false}
    >
      <View style={styles.texts} accessibilityLiveRegion="polite">
        <Text
          accessibilityRole="header"
          textAlign="center"
          fontSize={24}
          lineHeight={30}
          fontWeight="bold"
          style={styles.title}
        >
          {title}
        </Text>
        <Text textAlign="center" fontSize={16} lineHeight={22} style={styles.message}>
          {message}
        </Text>
      </View>
      {onTryAgain && <Button text="Try again" size="l" onPress={onTryAgain} />}
      {onGoBack && <Button text="Go back" variant="tertiary" size="l" onPress={onGoBack} />}
    </ScrollView>
  );
}

/**
 * `flexGrow` centres short content in the full height, and still lets it grow and scroll when
 * large fonts make it taller than the screen.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKDROP },
  content: { flexGrow: 1, alignItems: "center", justifyContent: "center", gap: 16, paddingHorizontal: 20 },
  texts: { maxWidth: 400, gap: 12, marginBottom: 8 },
  title: { color: "#333333" },
  message: { color: colors.soft },
});
