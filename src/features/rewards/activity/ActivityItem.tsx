import { memo } from "react";
import { RezeLogoCard } from "@/features/orders/recommendations/shops/RezeLogoCard";
import { useReturnsToApp } from "@/platform/appState";
import { avatarBorderRadiusMap, avatarSize } from "@/shared/components/avatar/avatarSizes";
import { Box } from "@/shared/components/box/Box";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { CashCoin } from "@/shop/rewards/CashCoin";
import { createModelFor, type Decal } from "./activityModel";
import type { CashActivityFragment } from "./cashActivity.generated";

interface Props {
  activity: CashActivityFragment;
  onPress: (activity: CashActivityFragment) => void;
}

/** One movement of the user's cash. */
export const ActivityItem = memo(function ActivityItem({ activity, onPress }: Props) {
  useReturnsToApp();
  const { title, titleColor, details, formattedAmount, amountColor, formattedExpiresAt, decal } =
    createModelFor(activity);
  return (
    <Touchable
      isListItem
      accessibilityLabel={[title, formattedAmount, details, formattedExpiresAt].filter(Boolean).join("\n")}
      onPress={() => onPress(activity)}
    >
      <HStack alignItems="center" gap="space-8">
        <DecalView {...decal} />
        <Box flex={1}>
          <Text variant="bodySmallBold" color={titleColor}>
            {title}
          </Text>
          <Text variant="caption" color="text-tertiary">
            {details}
          </Text>
        </Box>
        <Box alignItems="flex-end" flexShrink={0} maxWidth="45%">
          <Text variant="bodyTitleSmall" color={amountColor}>
            {formattedAmount}
          </Text>
          {formattedExpiresAt && (
            <Text variant="caption" color={amountColor} textAlign="right">
              {formattedExpiresAt}
            </Text>
          )}
        </Box>
      </HStack>
    </Touchable>
  );
});

const SIZE = avatarSize.m;

const DecalView = ({ logoImage, isExpired, opacity }: Decal) => (
  <Box
    width={SIZE}
    height={SIZE}
    alignItems="center"
    justifyContent="center"
    borderRadius={avatarBorderRadiusMap.m}
    backgroundColor={
      logoImage ? undefined : isExpired ? "bg-overlay-fixed-dark-04" : "bg-fill-brand-secondary"
    }
    opacity={opacity}
  >
    {logoImage ? (
      <RezeLogoCard showName={false} logoSize={SIZE} logoImage={logoImage} />
    ) : (
      <CashCoin size={SIZE * 0.6} isExpired={isExpired} />
    )}
  </Box>
);
