import { type ReactNode, useRef } from "react";
import { Platform } from "react-native";
import { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { t } from "@/core/i18n/translator";
import { STANDARD_EASING } from "@/core/theme/motion";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { HStack } from "@/shared/components/layout/Stack";
import { TextButton } from "@/shared/components/small-views/TextButton";

interface Props {
  /** Points above the row, such as those of the status bar. */
  insetTop?: number;
  /** Without it there is no button to cancel. */
  onCancel?: () => void;
  /** Stands at the end of the row. */
  rightElement?: ReactNode;
  /** The search input. */
  children: ReactNode;
}

const PADDING_TOP = Platform.OS === "android" ? 8 : 4;
const GLIDE = { duration: 300, easing: STANDARD_EASING };

/** A search input across the screen, with the button that ends the search. */
export const SearchBar = ({ insetTop = 0, onCancel, rightElement, children }: Props) => (
  <HStack
    alignItems="center"
    gap="space-8"
    paddingHorizontal="screen-margin"
    paddingBottom="space-8"
    style={{ paddingTop: PADDING_TOP + insetTop }}
  >
    <GlidingWidth>{children}</GlidingWidth>
    {onCancel && <TextButton onPress={onCancel}>{t("Search.Cancel")}</TextButton>}
    {rightElement}
  </HStack>
);

/** Takes the room that the row leaves it, and glides to its new width when that changes. */
function GlidingWidth({ children }: { children: ReactNode }) {
  const width = useSharedValue(0);
  const isMeasured = useRef(false);
  const style = useAnimatedStyle(() => ({ width: width.get() || "100%" }));
  return (
    <Box
      flex={1}
      onLayout={({ nativeEvent: { layout } }) => {
        // Browsers tell 0 of a page that another one covers.
        if (!layout.width) return;
        width.set(isMeasured.current ? withTiming(layout.width, GLIDE) : layout.width);
        isMeasured.current = true;
      }}
    >
      <ReanimatedBox style={style}>{children}</ReanimatedBox>
    </Box>
  );
}
