import { Icon } from "../icons/Icon";
import type { IconName } from "../icons/iconsMap";
import type { ColorToken } from "../theme/colors";
import { useTextScaleSettings } from "../theme/useTextScaleSettings";
import { Box } from "./Box";
import { Text } from "./Text";

interface BadgeColors {
  readonly backgroundColor: ColorToken;
  /** Of text and icon. */
  readonly color: ColorToken;
  readonly icon?: IconName;
}

const look = (backgroundColor: ColorToken, color: ColorToken, icon?: IconName): BadgeColors => ({
  backgroundColor,
  color,
  icon,
});

export const badgeVariantProps = {
  saleFilled: look("bg-fill-fixed-dark", "text-fixed-light"),
  discountFilled: look("bg-fill-fixed-dark", "text-fixed-light"),
  priceFilled: look("bg-overlay-fixed-dark-30", "text-fixed-light"),
  quantityFilled: look("bg-fill-fixed-light", "text-fixed-dark"),
  subdued: look("bg-overlay-fixed-light-75", "text"),
  default: look("bg-fill-secondary", "text-brand"),
  sponsored: look("bg-overlay-fixed-dark-30", "text-fixed-light"),
  discountText: look("transparent", "text-caution"),
  merchandisingText: look("transparent", "text-brand"),
  ratingText: look("transparent", "text", "star-filled"),
  visitStoreText: look("transparent", "text-tertiary"),
};

export type BadgeVariant = keyof typeof badgeVariantProps;

interface BadgeProps {
  text: string;
  /** Such as the former price, after the text. */
  strikethroughText?: string;
  variant?: BadgeVariant;
  accessibilityLabel?: string;
}

/** The small pill on pictures and beside prices. */
export const Badge = ({ variant = "default", ...props }: BadgeProps) => (
  <BadgeView {...props} {...badgeVariantProps[variant]} />
);

const MAX_GROWTH = 1.5;

/** A badge in colours of its own. */
export function BadgeView({
  text,
  strikethroughText,
  accessibilityLabel,
  backgroundColor,
  color,
  icon,
}: Omit<BadgeProps, "variant"> & BadgeColors) {
  const { isAccessibleFontScale } = useTextScaleSettings();
  return (
    <Box
      testID="badge"
      alignSelf="center"
      style={{ minWidth: 24 }}
      accessible
      accessibilityLabel={accessibilityLabel}
    >
      <Box
        testID="badgeBox"
        flexDirection="row"
        alignItems="center"
        justifyContent="center"
        alignSelf={icon && "flex-start"}
        gap="space-2"
        paddingVertical="space-2"
        paddingHorizontal="space-4"
        borderRadius="radius-4"
        backgroundColor={backgroundColor}
      >
        {icon && (
          <Box testID="badgeIcon" flexDirection="row">
            <Icon name={icon} color={color} size={isAccessibleFontScale ? "m" : "xxs"} />
          </Box>
        )}
        <Text variant="badgeBold" fontWeight="600" color={color} maxFontSizeMultiplier={MAX_GROWTH}>
          {text}
        </Text>
        {strikethroughText && (
          <Text
            variant="badge"
            color={color}
            opacity={0.7}
            textDecorationLine="line-through"
            maxFontSizeMultiplier={MAX_GROWTH}
          >
            {strikethroughText}
          </Text>
        )}
      </Box>
    </Box>
  );
}
