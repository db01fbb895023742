import { useIsFocused } from "@react-navigation/native";
import { useEffect, useLayoutEffect, useState } from "react";
import { Platform } from "react-native";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { followScreenReader } from "@/platform/device/followScreenReader";
import { Box } from "@/shared/components/box/Box";
import { statusBarHeight } from "@/shared/components/layout/statusBarHeight";
import { useTheme } from "@/shared/components/theme/theme";
import { type HeaderAction, HeaderActions } from "./HeaderActions";
import type { HeaderButtonProps } from "./HeaderButton";
import { HeaderDismissButton, HeaderLeftButton } from "./HeaderLeftButtons";
import { getButtonTintColor, useHeroHeaderContext } from "./heroHeader";

interface Options {
  /** Give the same list as long as nothing changes in it. */
  rightActions?: readonly HeaderAction[];
  /** The buttons float over the screen, without a header. */
  floatingButtons?: boolean;
  /** On iOS; Android has its own way back. */
  showDismissButton?: boolean;
  headerTintColor?: string;
  /** In place of the dismiss button. */
  customLeftButton?: readonly HeaderButtonProps[];
}

/** Puts a screen's buttons into its stack's header. */
export function useSetHeaderActions({
  rightActions,
  floatingButtons = false,
  showDismissButton = false,
  headerTintColor,
  customLeftButton,
}: Options) {
  const navigation = useTovoNavigation();
  const isFocused = useIsFocused();
  const { colors } = useTheme();
  const tint = getButtonTintColor(useHeroHeaderContext().headerState);
  const tintColor = headerTintColor ?? (tint && colors[tint]);
  // Floating buttons come after the whole screen when it is read aloud.
  const isFloating = !useScreenReader() && floatingButtons;

  useLayoutEffect(() => {
    if (!isFocused) return;
    if (isFloating) {
      navigation.setOptions({ header: () => <FloatingRow actions={rightActions ?? []} /> });
      return;
    }
    navigation.setOptions({
      header: undefined,
      headerTintColor: tintColor,
      ...(rightActions && {
        headerRight: () => (
          <Box marginRight="screen-margin">
            <HeaderActions actions={rightActions} tintColor={tint} floatingButtons={floatingButtons} />
          </Box>
        ),
      }),
      ...(showDismissButton &&
        Platform.OS === "ios" && { headerLeft: () => <HeaderDismissButton tintColor={tint} /> }),
      ...(customLeftButton && {
        headerLeft: () => <HeaderLeftButton customLeftButton={customLeftButton} />,
      }),
    });
  }, [
    navigation,
    isFocused,
    isFloating,
    tintColor,
    tint,
    rightActions,
    floatingButtons,
    showDismissButton,
    customLeftButton,
  ]);
}

const FloatingRow = ({ actions }: { actions: readonly HeaderAction[] }) => (
  <Box
    position="absolute"
    zIndex={1}
    width="100%"
    flexDirection="row"
    justifyContent="space-between"
    paddingHorizontal="screen-margin"
    paddingTop="space-4"
    pointerEvents="box-none"
    style={{ marginTop: statusBarHeight }}
  >
    <HeaderActions actions={actions} floatingButtons />
  </Box>
);

function useScreenReader() {
  const [isOn, setOn] = useState(false);
  useEffect(() => followScreenReader(setOn), []);
  return isOn;
}
