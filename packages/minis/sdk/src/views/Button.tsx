import { ActivityIndicator, Pressable, type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import Animated from "react-native-reanimated";
import { usePressScale } from "@/core/theme/usePressScale";
import { Icon } from "../icons/Icon";
import type { IconName } from "../icons/iconsMap";
import { type ButtonSize, buttonSizeVariants, type IconSize } from "../theme/sizes";
import { type ButtonVariant, useResolver, useTheme } from "../theme/theme";
import { Box } from "./Box";
import { Text } from "./Text";

export interface ButtonProps {
  text: string;
  onPress?: () => void;
  /** Default "primary". */
  variant?: ButtonVariant;
  /** Default "m". */
  size?: ButtonSize;
  leftIcon?: IconName;
  rightIcon?: IconName;
  /** Of the icons; by default as high as the text. */
  iconSize?: IconSize;
  /** Default "center". Otherwise the text takes all the room that the icons leave. */
  textAlign?: "left" | "center" | "right";
  disabled?: boolean;
  /** Shows a spinner and takes no press. The button keeps its size. */
  loading?: boolean;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

const AnimatedPressable = Animated.createAnimatedComponent(Pressable);

const iconSizes = { s: "xs", m: "xs", l: "s" } as const;
const paddings = { s: "space-8", m: "space-16", l: "space-24" } as const;
const TOUCH_SIZE = 44;

/** @noUseSignals */
export function Button({
  text,
  onPress,
  variant = "primary",
  size = "m",
  leftIcon,
  rightIcon,
  iconSize = iconSizes[size],
  textAlign = "center",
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
  const contentColor = disabled ? "text-placeholder" : color;
  const isCentred = textAlign === "center";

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
      <Box
        flexDirection="row"
        alignItems="center"
        alignSelf={isCentred ? undefined : "stretch"}
        maxWidth="100%"
        gap="space-8"
        opacity={loading ? 0 : 1}
      >
        {leftIcon && <Icon name={leftIcon} size={iconSize} color={contentColor} />}
        <Text
          variant={textVariant}
          color={contentColor}
          textAlign={textAlign}
          flexGrow={isCentred ? 0 : 1}
          flexShrink={1}
        >
          {text}
        </Text>
        {rightIcon && <Icon name={rightIcon} size={iconSize} color={contentColor} />}
      </Box>
      {loading && (
        <Box style={StyleSheet.absoluteFill} alignItems="center" justifyContent="center">
          <ActivityIndicator testID="activity-indicator" color={colors[contentColor]} />
        </Box>
      )}
    </AnimatedPressable>
  );
}
