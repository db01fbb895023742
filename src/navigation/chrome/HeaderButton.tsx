import type { ComponentType } from "react";
import type { AccessibilityProps, StyleProp, TextStyle, ViewStyle } from "react-native";
import { Box } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import type { IconSize } from "@/shared/components/icons/sizes";
import type { IconName } from "@/shared/components/icons/types";
import { HIT_SLOP_5 } from "@/shared/components/layout/metrics";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import type { ColorToken, TextVariant } from "@/shared/components/theme/theme";
import { Touchable } from "@/shared/components/touchable/Touchable";

/** Of one with an icon, in points. */
export const HEADER_BUTTON_SIZE = 34;

export interface HeaderButtonProps
  extends Pick<AccessibilityProps, "accessibilityHint" | "accessibilityState" | "accessibilityRole"> {
  icon?: IconName;
  /** Drawn in place of a named icon. */
  IconComponent?: ComponentType<{ color?: ColorToken; size: IconSize }>;
  label?: string;
  onPress?: () => void;
  accessibilityLabel: string;
  /** Of the icon. */
  color?: ColorToken;
  /** Default "text-brand"; with null the label takes the icon's colour. */
  labelColor?: ColorToken | null;
  labelVariant?: TextVariant;
  labelStyle?: StyleProp<TextStyle>;
  iconSize?: IconSize;
  /** The content decides. */
  unsetHeight?: boolean;
  unsetWidth?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** An icon, a word or both, in a header. */
export function HeaderButton({
  icon,
  IconComponent,
  label,
  color,
  labelColor = "text-brand",
  labelVariant = "bodyTitleLarge",
  labelStyle,
  iconSize = "xl",
  unsetHeight = false,
  unsetWidth = false,
  style,
  ...props
}: HeaderButtonProps) {
  const hasIcon = Boolean(icon || IconComponent);
  return (
    <Touchable borderless hitSlop={HIT_SLOP_5} style={style} {...props}>
      <HStack
        alignItems="center"
        justifyContent="center"
        gap="space-12"
        height={unsetHeight ? undefined : HEADER_BUTTON_SIZE}
        width={hasIcon && !unsetWidth ? HEADER_BUTTON_SIZE : undefined}
      >
        {IconComponent ? (
          <IconComponent color={color} size={iconSize} />
        ) : (
          icon && <Icon name={icon} color={color} size={iconSize} />
        )}
        {label && (
          <Box paddingHorizontal="space-4">
            <Text
              variant={labelVariant}
              color={labelColor ?? color}
              maxFontSizeMultiplier={1.5}
              style={labelStyle}
            >
              {label}
            </Text>
          </Box>
        )}
      </HStack>
    </Touchable>
  );
}
