import { type ComponentType, type ReactNode, useEffect } from "react";
import { type StyleProp, useWindowDimensions, type ViewStyle } from "react-native";
import { useAnimatedStyle, useSharedValue, withSequence, withTiming } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { ANIMATION_DURATION_SHORT, INCOMING_EASING, STANDARD_EASING } from "@/core/theme/motion";
import type { ColorToken } from "../theme/colors";
import { Spacing, type SpacingToken } from "../theme/spacing";
import { Box, ReanimatedBox } from "../views/Box";
import { SheetCloseButton } from "./SheetCloseButton";

export interface SheetLook {
  /** Stands left of the close button. */
  HeaderComponent?: ComponentType;
  /** Default "bg-fill". */
  backgroundColor?: ColorToken;
  containerStyle?: StyleProp<ViewStyle>;
  contentsStyle?: StyleProp<ViewStyle>;
  /** Default true. */
  showCloseButton?: boolean;
  /** Between header and content. */
  gap?: SpacingToken;
  /** At the header's sides. Default "space-16". */
  headerPadding?: SpacingToken;
}

interface SheetProps extends SheetLook {
  dismissModal: () => void;
  children?: ReactNode;
}

/** A sheet rises this far above its place and settles. */
const OVERSHOOT = 6;
/** Of the window's height: at least so much of the mini stays in view. */
const UNCOVERED_SHARE = 0.18;

/** The floating card that `useSheet` opens. Content that may be higher than the screen scrolls by itself. */
export function Sheet({
  HeaderComponent,
  backgroundColor = "bg-fill",
  containerStyle,
  contentsStyle,
  showCloseButton = true,
  gap,
  headerPadding = "space-16",
  dismissModal,
  children,
}: SheetProps) {
  const { height } = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  const marginBottom = bottom || Spacing["space-16"];

  const offset = useSharedValue(height);
  useEffect(() => {
    const rising = { duration: ANIMATION_DURATION_SHORT, easing: INCOMING_EASING };
    const settling = { duration: ANIMATION_DURATION_SHORT, easing: STANDARD_EASING };
    offset.set(withSequence(withTiming(-OVERSHOOT, rising), withTiming(0, settling)));
  }, [offset]);
  const entrance = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));

  return (
    <ReanimatedBox
      testID="sheet"
      flexShrink={1}
      backgroundColor={backgroundColor}
      borderRadius="radius-28"
      paddingVertical="screen-margin"
      marginTop="space-16"
      marginHorizontal="space-16"
      overflow="hidden"
      gap={gap}
      style={[{ marginBottom }, containerStyle, entrance]}
    >
      {(HeaderComponent || showCloseButton) && (
        <Box flexDirection="row" alignItems="flex-start" gap="space-8" paddingHorizontal={headerPadding}>
          <Box flex={1}>{HeaderComponent && <HeaderComponent />}</Box>
          {showCloseButton && (
            <SheetCloseButton testID="close-button" accessibilityLabel="Close" onClose={dismissModal} />
          )}
        </Box>
      )}
      <Box
        flexShrink={1}
        overflow="hidden"
        maxHeight={height * (1 - UNCOVERED_SHARE) - top - marginBottom}
        style={contentsStyle}
      >
        {children}
      </Box>
    </ReanimatedBox>
  );
}
