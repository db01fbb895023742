import type { NavigationProp, ParamListBase } from "@react-navigation/native";
import type {
  StackCardStyleInterpolator,
  StackHeaderStyleInterpolator,
  StackNavigationOptions,
} from "@react-navigation/stack";
import { useCallback } from "react";
import { STANDARD_EASING } from "@/core/theme/motion";
import { Box } from "@/shared/components/box/Box";
import { SHEET_HEADER_HEIGHT } from "@/shared/components/layout/metrics";
import { SheetCloseButton } from "@/shared/components/sheets/SheetCloseButton";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { useTheme } from "@/shared/components/theme/theme";

const SHIFT = 16;

const timing = {
  animation: "timing",
  config: { duration: 300, easing: STANDARD_EASING.factory() },
} as const;

type Transition = Pick<Parameters<StackCardStyleInterpolator>[0], "current" | "next">;

/** A screen fades and comes from a little below; the next one pushes it on upwards. */
function fadeAndShift({ current, next }: Transition) {
  const translateY = next
    ? next.progress.interpolate({ inputRange: [0, 1], outputRange: [0, -SHIFT] })
    : current.progress.interpolate({ inputRange: [0, 1], outputRange: [SHIFT, 0] });
  return { opacity: current.progress, transform: [{ translateY }] };
}

const cardStyleInterpolator: StackCardStyleInterpolator = (transition) => ({
  cardStyle: fadeAndShift(transition),
});

const headerStyleInterpolator: StackHeaderStyleInterpolator = ({ current, next }) => ({
  backgroundStyle: { opacity: current.progress },
  titleStyle: fadeAndShift({ current, next }),
});

/**
 * The look of the small stacks inside sheets. Their close button goes back one screen, and from the first one
 * calls `onCancel`.
 */
export function useNestedSheetNavigatorScreenOptions({ onCancel }: { onCancel: () => void }) {
  const { colors, spacing, textVariants } = useTheme();
  const { scaledDimension } = useTextScaleSettings();

  return useCallback(
    ({ navigation }: { navigation: NavigationProp<ParamListBase> }): StackNavigationOptions => {
      const height = Math.max(SHEET_HEADER_HEIGHT, scaledDimension(SHEET_HEADER_HEIGHT));
      const { fontFamily, fontSize, lineHeight, letterSpacing } = textVariants.sectionTitle;
      const backgroundColor = colors["bg-fill-float"];
      return {
        title: "",
        headerMode: "float",
        headerTintColor: colors.text,
        headerStatusBarHeight: 0,
        headerStyle: { backgroundColor, height, elevation: 0, shadowOpacity: 0, borderBottomWidth: 0 },
        headerTitleAlign: "left",
        headerTitleStyle: {
          color: colors.text,
          height,
          paddingTop: spacing["space-24"],
          fontFamily,
          fontSize: fontSize.phone,
          lineHeight: lineHeight.phone,
          letterSpacing,
          fontWeight: undefined,
        },
        headerLeft: () => null,
        headerRight: () => (
          <Box paddingRight="screen-margin" paddingVertical="space-24">
            <SheetCloseButton onClose={() => (navigation.canGoBack() ? navigation.goBack() : onCancel())} />
          </Box>
        ),
        cardStyle: { backgroundColor },
        cardStyleInterpolator,
        headerStyleInterpolator,
        transitionSpec: { open: timing, close: timing },
      };
    },
    [colors, spacing, textVariants, scaledDimension, onCancel],
  );
}
