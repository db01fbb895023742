import { useEffect } from "react";
import { StyleSheet } from "react-native";
import {
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from "react-native-reanimated";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { usePersistedState } from "@/core/storage/usePersistedState";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import {
  getIconButtonSizeInPixels,
  type IconButtonSize,
  touchMargin,
} from "@/shared/components/buttons/buttonSizes";
import { FloatingIconButtonBackground } from "@/shared/components/buttons/FloatingIconButtonBackground";
import { Icon } from "@/shared/components/icons/Icon";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { useTheme } from "@/shared/components/theme/theme";
import { Touchable } from "@/shared/components/touchable/Touchable";

interface Props {
  onPress: () => void;
  /** Says what the button does, the first time that the user sees one. */
  showTeachingPrompt?: boolean;
  /** Says it each time. */
  forceTeachingPrompt?: boolean;
  /** Lets more of the picture through. */
  faded?: boolean;
  size?: IconButtonSize;
  accessibilityLabel?: string;
}

/** In milliseconds. */
const PROMPT_DURATION = 5000;
/** In points: more than the label needs. */
const WIDEST = 1000;

/** Shows products like the one it lies on. */
export function SimilarToButton({
  onPress,
  showTeachingPrompt = false,
  forceTeachingPrompt = false,
  faded = false,
  size = "m",
  accessibilityLabel = t("Products.SimilarToButton.Label"),
}: Props) {
  const { buttonVariants } = useTheme();
  const { color } = buttonVariants.blurred;
  const diameter = getIconButtonSizeInPixels(size);
  const width = useTeachingPrompt({ showTeachingPrompt, forceTeachingPrompt });
  const buttonStyle = useAnimatedStyle(() => ({
    maxWidth: interpolate(width.get(), [0, 1], [diameter, WIDEST]),
  }));
  const labelStyle = useAnimatedStyle(() => ({
    opacity: width.get(),
    maxWidth: interpolate(width.get(), [0, 1], [0, WIDEST]),
  }));

  return (
    <Touchable
      accessibilityLabel={accessibilityLabel}
      hitSlop={touchMargin(diameter)}
      onPress={() => onPress()}
    >
      <ReanimatedBox height={diameter} borderRadius="radius-max" overflow="hidden" style={buttonStyle}>
        <Box opacity={faded ? 0.7 : 1} style={StyleSheet.absoluteFill}>
          <FloatingIconButtonBackground />
        </Box>
        <HStack alignItems="center" height={diameter}>
          <HStack width={diameter} justifyContent="center">
            <Icon name="search-area" size={size} color={color} />
          </HStack>
          <ReanimatedBox flexShrink={1} style={labelStyle}>
            <Text
              variant="badgeBold"
              color={color}
              // A narrow card has room for one word beside the icon.
              numberOfLines={2}
              maxFontSizeMultiplier={1.2}
              paddingRight="space-12"
            >
              {t("Products.SimilarToButton.Label")}
            </Text>
          </ReanimatedBox>
        </HStack>
      </ReanimatedBox>
    </Touchable>
  );
}

/** 0 for the icon alone, 1 with the whole label. */
function useTeachingPrompt(asked: { showTeachingPrompt: boolean; forceTeachingPrompt: boolean }) {
  const width = useSharedValue(0);
  const [isKnown, setKnown] = usePersistedState("similarToButtonIsKnown", { defaultValue: false });
  const isDue = asked.forceTeachingPrompt || (asked.showTeachingPrompt && isKnown === false);
  const { send } = useActions(() => ({
    teach() {
      width.set(withSequence(withTiming(1), withDelay(PROMPT_DURATION, withTiming(0))));
      setKnown(true);
    },
  }));
  useEffect(() => {
    if (isDue) send.teach();
  }, [isDue, send]);
  return width;
}
