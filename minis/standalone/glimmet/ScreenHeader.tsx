import { IconButton, Text, useSafeAreaInsets } from "@app/minis-sdk";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { looks } from "./look";
import { useAppNavigation } from "./useAppNavigation";

const ROW_HEIGHT = 45;
const MIN_TOP = 30;

/** Where the content of a screen begins whose header floats above it. */
export const useHeaderHeight = () => Math.max(useSafeAreaInsets().top, MIN_TOP) + ROW_HEIGHT;

interface Props {
  title?: string;
  backgroundColor?: string;
  /** At the right edge, as wide as the back button. */
  children?: ReactNode;
}

/** The way back, with the screen's name in the middle. */
export function ScreenHeader({ title, backgroundColor, children }: Props) {
  const navigation = useAppNavigation();
  return (
    <View style={[styles.header, { paddingTop: useHeaderHeight() - ROW_HEIGHT, backgroundColor }]}>
      <View style={styles.side}>
        <IconButton
          variant="plain"
          name="arrow-left"
          accessibilityLabel="Go back"
          onPress={() => navigation.goBack()}
        />
      </View>
      <Text
        accessibilityRole="header"
        numberOfLines={1}
        maxFontSizeMultiplier={1.5}
        flex={1}
        textAlign="center"
        fontSize={18}
        lineHeight={24}
        fontWeight="500"
        style={looks.ink}
      >
        {title}
      </Text>
      <View style={[styles.side, styles.right]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: "row", alignItems: "center", paddingHorizontal: 15 },
  side: { width: 40, height: ROW_HEIGHT, justifyContent: "center" },
  right: { alignItems: "flex-end" },
});
