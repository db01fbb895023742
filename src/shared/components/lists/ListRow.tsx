import type { ReactNode } from "react";
import type { AccessibilityRole } from "react-native";
import { Avatar } from "@/shared/components/avatar/Avatar";
import { Box, type BoxTokenProps } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import type { IconSize } from "@/shared/components/icons/sizes";
import type { IconName } from "@/shared/components/icons/types";
import type { ImageRecord } from "@/shared/components/images/imageRecord";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import type { ColorToken, TextVariant } from "@/shared/components/theme/theme";
import { ConditionalTouchable } from "@/shared/components/touchable/ConditionalTouchable";
import { useScreenWidthTouchableProps } from "./useScreenWidthTouchableProps";

type Layout = Pick<
  BoxTokenProps,
  "paddingHorizontal" | "paddingVertical" | "minHeight" | "gap" | "alignItems"
>;

export interface ListRowProps extends Layout {
  text?: string;
  /** In place of `text`. */
  textElement?: ReactNode;
  subtext?: string;
  textColor?: ColorToken;
  textVariant?: TextVariant;
  iconName?: IconName;
  iconColor?: ColorToken;
  iconSize?: IconSize;
  /** Lies on the icon's upper corner. */
  iconBadge?: ReactNode;
  /** In place of the icon. */
  logoImage?: ImageRecord | null;
  leftElement?: ReactNode;
  rightElement?: ReactNode;
  onPress?: () => void;
  disabled?: boolean;
  /** For rows that stand within margins already. */
  hideGutters?: boolean;
  /** Default "button", of a row that can be pressed. */
  accessibilityRole?: AccessibilityRole;
  accessibilityLabel?: string;
  accessibilityHint?: string;
  testID?: string;
}

export function ListRow({
  text,
  textElement,
  subtext,
  textColor = "text",
  textVariant = "bodyLarge",
  iconName,
  iconColor = "text",
  iconSize = "l",
  iconBadge,
  logoImage,
  leftElement,
  rightElement,
  onPress,
  disabled = false,
  hideGutters = false,
  accessibilityRole = "button",
  accessibilityLabel,
  accessibilityHint,
  testID,
  ...layout
}: ListRowProps) {
  const inMargins = useScreenWidthTouchableProps();
  const { isAccessibleFontScale } = useTextScaleSettings();
  return (
    <ConditionalTouchable
      {...(hideGutters && inMargins)}
      isListItem
      onPress={onPress && (() => onPress())}
      disabled={disabled}
      accessibilityRole={accessibilityRole}
      accessibilityLabel={accessibilityLabel}
      accessibilityHint={accessibilityHint}
      testID={testID}
    >
      <Box
        flexDirection="row"
        // Very large text keeps half the row, and what it leaves no room for at the end goes below.
        flexWrap={isAccessibleFontScale ? "wrap" : undefined}
        justifyContent="flex-end"
        alignItems="center"
        gap="space-12"
        minHeight={48}
        paddingVertical="space-12"
        paddingHorizontal={hideGutters ? "space-0" : "screen-margin"}
        {...layout}
      >
        {leftElement}
        {logoImage ? (
          <Avatar image={logoImage} size="s" name={text} />
        ) : (
          iconName && (
            <Box>
              <Icon name={iconName} size={iconSize} color={disabled ? "text-placeholder" : iconColor} />
              {iconBadge && (
                <Box position="absolute" top={-6} left="60%">
                  {iconBadge}
                </Box>
              )}
            </Box>
          )
        )}
        <Box flexGrow={1} flexShrink={1} flexBasis={isAccessibleFontScale ? "50%" : 0} gap="space-2">
          {textElement ?? (
            <Text variant={textVariant} color={disabled ? "text-placeholder" : textColor}>
              {text}
            </Text>
          )}
          {!!subtext && (
            <Text variant="bodySmall" color="text-tertiary">
              {subtext}
            </Text>
          )}
        </Box>
        {rightElement}
      </Box>
    </ConditionalTouchable>
  );
}

export default ListRow;
