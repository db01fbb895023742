import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import Animated from "react-native-reanimated";
import { usePressScale } from "@/core/theme/usePressScale";
import { type ButtonSize, buttonSizeVariants } from "../theme/sizes";
import { type ButtonVariant, useResolver, useTheme } from "../theme/theme";
import { Box } from "./Box";
import { Spinner } from "./Spinner";
import { Text } from "./Text";

export interface ButtonProps {
  text: string;
  onPress?: () => void;
  /** Default "primary". */
  variant?: ButtonVariant;
  /** Default "m". */
  size?: ButtonSize;
  disabled?: boolean;
  /** Shows a spinner and takes no press. The button keeps its size. */
  loading?: boolean;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

const AnimatedPressable = Animated.createAnimatedComponent(Pressable);

const paddings = { s: "space-8", m: "space-16", l: "space-24" } as const;
const TOUCH_SIZE = 44;

/** @noUseSignals */
export function Button({
  text,
  onPress,
  variant = "primary",
  size = "m",
  disabled = false,
  loading = false,
  accessibilityLabel = text,
  style,
  testID,
}: ButtonProps) {
  const { colors, buttonVariants, spacing } = useTheme();
  const { backgroundColor, color, borderColor, borderWidth = 0 } = buttonVariants[variant];
  const { minHeight, borderRadius, textVariant, ...sizes } = buttonSizeVariants[size];
  const scale = usePressScale();
  const isFilled = backgroundColor !== "transparent";

  const { style: look } = useResolver().box({
    alignItems: "center",
    justifyContent: "center",
    maxWidth: "100%",
    minHeight,
    borderRadius,
    borderWidth,
    borderColor: disabled ? "border" : borderColor,
    backgroundColor: disabled && isFilled ? "bg-fill-placeholder" : backgroundColor,
    paddingHorizontal: paddings[size],
  });
  return (
    <AnimatedPressable
      testID={testID}
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      aria-disabled={disabled}
      aria-busy={loading}
      disabled={disabled || loading}
      onPress={onPress}
      onPressIn={scale.pressIn}
      onPressOut={scale.pressOut}
      hitSlop={{ top: (TOUCH_SIZE - minHeight) / 2, bottom: (TOUCH_SIZE - minHeight) / 2 }}
      style={[
        look as ViewStyle,
        {
          // A border takes its room from the padding: buttons side by side are equally high.
          paddingVertical: spacing[sizes.paddingVertical] - borderWidth,
          outlineColor: colors["border-brand"],
          outlineOffset: 2,
        },
        style,
        scale.style,
      ]}
    >
      <Text
        variant={textVariant}
        color={disabled ? "text-placeholder" : color}
        textAlign="center"
        opacity={loading ? 0 : 1}
      >
        {text}
      </Text>
      {loading && (
        <Box style={StyleSheet.absoluteFill} alignItems="center" justifyContent="center">
          <Spinner />
        </Box>
      )}
    </AnimatedPressable>
  );
}
