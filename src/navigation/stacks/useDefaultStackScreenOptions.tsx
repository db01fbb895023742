import type { NativeStackNavigationOptions } from "@react-navigation/native-stack";
import { useMemo } from "react";
import { Dimensions, Platform } from "react-native";
import { useFontScale } from "@/platform/fontScale";
import { Text } from "@/shared/components/text/Text";
import { useTheme } from "@/shared/components/theme/theme";

const MAX_FONT_SCALE = 1.5;
const WIDE_SCREEN = 400;

const Title = ({ children, tintColor }: { children?: string; tintColor?: string }) => (
  <Text
    variant="navigationTitle"
    numberOfLines={1}
    maxFontSizeMultiplier={MAX_FONT_SCALE}
    style={{ color: tintColor }}
  >
    {children}
  </Text>
);

/** The look of every native stack. A screen with another header copies the record and changes single fields. */
export function useDefaultStackScreenOptions(): NativeStackNavigationOptions {
  const { colors, textVariants } = useTheme();
  const fontScale = Math.min(useFontScale(), MAX_FONT_SCALE);

  return useMemo(() => {
    const { navigationTitle, headerBold } = textVariants;
    return {
      title: "",
      headerShadowVisible: false,
      headerBackButtonDisplayMode: "minimal",
      headerBackVisible: false,
      headerBackButtonMenuEnabled: false,
      headerBackIcon: backIcon(),
      headerTitleAlign: "center",
      // The library calls it as a plain function: hooks in it would count as the header's own.
      headerTitle: (title) => <Title {...title} />,
      headerTintColor: colors.text,
      headerStyle: { backgroundColor: colors["bg-fill"] },
      contentStyle: { backgroundColor: colors["bg-fill"] },
      headerTitleStyle: {
        color: colors.text,
        fontFamily: navigationTitle.fontFamily,
        fontSize: navigationTitle.fontSize.phone * fontScale,
      },
      headerLargeTitleStyle: {
        color: colors.text,
        fontFamily: headerBold.fontFamily,
        fontSize: headerBold.fontSize.phone * fontScale,
      },
      animationTypeForReplace: "pop",
    };
  }, [colors, textVariants, fontScale]);
}

/** Wide iPhones begin their headers further inside. */
function backIcon(): NativeStackNavigationOptions["headerBackIcon"] {
  if (Platform.OS !== "ios") return;
  const isWide = Dimensions.get("window").width > WIDE_SCREEN;
  return {
    type: "image",
    source: isWide
      ? require("@/assets/images/icon-left-chevron-wide.png")
      : require("@/assets/images/icon-left-chevron.png"),
  };
}
