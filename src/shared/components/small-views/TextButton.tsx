import type { AccessibilityProps, GestureResponderEvent } from "react-native";
import type { BoxProps } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import type { IconName } from "@/shared/components/icons/types";
import { HIT_SLOP_5 } from "@/shared/components/layout/metrics";
import { HStack } from "@/shared/components/layout/Stack";
import { Text, type TextProps } from "@/shared/components/text/Text";
import type { ColorToken, SpacingToken, TextVariant } from "@/shared/components/theme/theme";
import { Touchable } from "@/shared/components/touchable/Touchable";
import type { TouchFeedback } from "@/shared/components/touchable/types";

type Accessibility = Pick<
  AccessibilityProps,
  "accessibilityLabel" | "accessibilityHint" | "accessibilityRole" | "accessibilityState"
>;

export interface TextButtonProps extends Accessibility, Omit<TextProps, keyof Accessibility | "color"> {
  onPress?: (event: GestureResponderEvent) => void;
  /** Default "bodyTitleLarge". */
  textVariant?: TextVariant;
  /** Default "text-brand". */
  color?: ColorToken;
  disabled?: boolean;
  leftIcon?: IconName;
  /** Points; default 16. */
  leftIconSize?: number;
  /** Right of the text. */
  icon?: IconName;
  /** Default "space-8". */
  textPadding?: SpacingToken;
  textPaddingHorizontal?: SpacingToken;
  textPaddingVertical?: SpacingToken;
  containerProps?: BoxProps;
  /** Default true; otherwise it is as wide as its text. */
  fullWidth?: boolean;
  iosOverrideFeedback?: TouchFeedback;
  androidOverrideFeedback?: TouchFeedback;
}

/** A text to press; its other props are the text's own. @noUseSignals */
export function TextButton({
  onPress,
  textVariant = "bodyTitleLarge",
  color = "text-brand",
  disabled = false,
  leftIcon,
  leftIconSize = 16,
  icon,
  textPadding = "space-8",
  textPaddingHorizontal = textPadding,
  textPaddingVertical = textPadding,
  containerProps,
  fullWidth = true,
  iosOverrideFeedback,
  androidOverrideFeedback,
  accessibilityLabel,
  accessibilityHint,
  accessibilityRole = "button",
  accessibilityState,
  testID,
  ...textProps
}: TextButtonProps) {
  const shownColor = disabled ? "text-tertiary" : color;
  return (
    <Touchable
      onPress={onPress}
      disabled={disabled}
      hitSlop={HIT_SLOP_5}
      iosOverrideFeedback={iosOverrideFeedback}
      androidOverrideFeedback={androidOverrideFeedback}
      accessibilityLabel={accessibilityLabel}
      accessibilityHint={accessibilityHint}
      accessibilityRole={accessibilityRole}
      accessibilityState={{ disabled, ...accessibilityState }}
      testID={testID}
      style={{ borderRadius: 4, alignSelf: fullWidth ? undefined : "flex-start" }}
    >
      <HStack
        alignItems="center"
        gap="space-4"
        paddingHorizontal={textPaddingHorizontal}
        paddingVertical={textPaddingVertical}
        {...containerProps}
      >
        {leftIcon && <Icon name={leftIcon} sizeInPixels={leftIconSize} color={shownColor} />}
        <Text variant={textVariant} flexShrink={1} {...textProps} color={shownColor} />
        {icon && <Icon name={icon} color={shownColor} />}
      </HStack>
    </Touchable>
  );
}
