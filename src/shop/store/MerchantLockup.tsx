import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import type { AvatarSize } from "@/shared/components/avatar/avatarSizes";
import { MerchantAvatar } from "@/shared/components/avatar/MerchantAvatar";
import { Box } from "@/shared/components/box/Box";
import type { ImageRecord } from "@/shared/components/images/imageRecord";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import type { ColorToken } from "@/shared/components/theme/theme";
import { ConditionalTouchable } from "@/shared/components/touchable/ConditionalTouchable";
import { MerchantLockupRatingInfo } from "@/shop/reviews/MerchantLockupRatingInfo";

interface Props {
  rezeName: string;
  image?: ImageRecord | null;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  hideAvatar?: boolean;
  /** Default "m". */
  avatarSize?: AvatarSize;
  /** Draws the halo of stores that give cash back. */
  showTovoCash?: boolean;
  featuredIn?: readonly unknown[] | null;
  productReviewAnalytics?: { averageRating?: number | null; totalProductRatings?: number | null } | null;
  textColor?: ColorToken;
  numberOfLines?: number;
  secondaryLabel?: ReactNode;
  onRatingsPress?: () => void;
  maxFontSizeMultiplier?: number;
}

/** A store's logo and name, with its rating and what else there is to say of it. */
export function MerchantLockup({
  rezeName,
  image,
  onPress,
  style,
  hideAvatar = false,
  avatarSize,
  showTovoCash,
  featuredIn,
  productReviewAnalytics,
  textColor = "text",
  numberOfLines,
  secondaryLabel,
  onRatingsPress,
  maxFontSizeMultiplier,
}: Props) {
  const { averageRating, totalProductRatings } = productReviewAnalytics ?? {};
  const hasRating = !!averageRating && !!totalProductRatings;
  return (
    // A label of the whole would hide the rating, which can be pressed, from screen readers.
    <ConditionalTouchable onPress={onPress} accessibilityLabel={onPress && rezeName}>
      <HStack alignItems="center" gap="space-12" style={style}>
        {!hideAvatar && (
          <MerchantAvatar
            size={avatarSize}
            image={image}
            rezeName={rezeName}
            showTovoCash={showTovoCash}
            featuredIn={featuredIn}
          />
        )}
        <Box flexShrink={1} gap="space-2">
          <Text
            variant="bodyLargeBold"
            color={textColor}
            numberOfLines={numberOfLines}
            maxFontSizeMultiplier={maxFontSizeMultiplier}
          >
            {rezeName}
          </Text>
          {(hasRating || !!secondaryLabel) && (
            <HStack alignItems="center" gap="space-4">
              {hasRating && (
                <MerchantLockupRatingInfo
                  averageRating={averageRating}
                  totalProductRatings={totalProductRatings}
                  textColor={textColor}
                  maxFontSizeMultiplier={maxFontSizeMultiplier}
                  onPress={onRatingsPress}
                />
              )}
              {!!secondaryLabel && (
                <MerchantLockupSecondaryLabel
                  label={secondaryLabel}
                  textColor={textColor}
                  showSeparator={hasRating}
                  maxFontSizeMultiplier={maxFontSizeMultiplier}
                />
              )}
            </HStack>
          )}
        </Box>
      </HStack>
    </ConditionalTouchable>
  );
}

interface SecondaryLabelProps extends Pick<Props, "textColor" | "maxFontSizeMultiplier"> {
  label: ReactNode;
  /** Sets it off from what stands before. */
  showSeparator?: boolean;
}

export const MerchantLockupSecondaryLabel = ({
  label,
  textColor,
  showSeparator = false,
  maxFontSizeMultiplier,
}: SecondaryLabelProps) => (
  <>
    {showSeparator && (
      <Text variant="caption" color={textColor} maxFontSizeMultiplier={maxFontSizeMultiplier}>
        •
      </Text>
    )}
    {typeof label === "string" ? (
      <Text
        variant="caption"
        color={textColor}
        numberOfLines={1}
        ellipsizeMode="middle"
        flexShrink={1}
        maxFontSizeMultiplier={maxFontSizeMultiplier}
      >
        {label}
      </Text>
    ) : (
      label
    )}
  </>
);
