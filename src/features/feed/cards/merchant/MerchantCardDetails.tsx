import { accessibilityParams } from "@/core/lib/hideFromAccessibility";
import { useFeedSectionContext } from "@/features/feed/context/sectionContext";
import type { Reze } from "@/features/feed/serverTypes";
import { Avatar } from "@/shared/components/avatar/Avatar";
import { Box } from "@/shared/components/box/Box";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { FollowButton } from "@/shop/store/follow/FollowButton";
import { useReportFollow } from "@/shop/store/follow/useReportFollow";
import { MerchantRating, type MerchantReviews } from "./MerchantRating";

interface Props {
  reze: Reze;
  variant: "default" | "fullWidth" | "square";
  reviews?: MerchantReviews;
  showsAvatar: boolean;
}

/** The lower part of a store's card: who it is, what buyers think of it, and the button to follow it. */
export function MerchantCardDetails({ reze, variant, reviews, showsAvatar }: Props) {
  const { flexDirection, maxLines } = useTextScaleSettings();
  if (variant === "square") {
    return (
      <Text variant="captionBold" textAlign="center" numberOfLines={1} padding="space-8">
        {reze.name}
      </Text>
    );
  }
  // The rating's words begin with it.
  const silentName = reviews && accessibilityParams("title over accessible field");
  const rating = reviews && <MerchantRating rezeName={reze.name} reviews={reviews} />;
  if (variant === "default") {
    return (
      <Box padding="space-12" gap="space-8">
        <Box>
          <Text variant="bodyTitleSmall" numberOfLines={maxLines(1)} {...silentName}>
            {reze.name}
          </Text>
          {/* Cards side by side stay equally high. */}
          {rating ?? <Text variant="captionBold"> </Text>}
        </Box>
        <Follow reze={reze} />
      </Box>
    );
  }
  const isRow = flexDirection === "row";
  return (
    <Box
      flexDirection={flexDirection}
      alignItems={isRow ? "center" : "stretch"}
      padding="space-12"
      gap="space-12"
    >
      <HStack flex={isRow ? 1 : undefined} alignItems="center" gap="space-12">
        {showsAvatar && <Avatar image={reze.visualTheme?.logoImage} name={reze.name} />}
        <Box flex={1}>
          <Text variant="bodyTitleLarge" numberOfLines={maxLines(1)} {...silentName}>
            {reze.name}
          </Text>
          {rating}
        </Box>
      </HStack>
      <Follow reze={reze} />
    </Box>
  );
}

function Follow({ reze }: Pick<Props, "reze">) {
  const { sectionId } = useFeedSectionContext().trackingValues;
  return (
    <FollowButton
      rezeId={reze.id}
      rezeImage={reze.visualTheme?.logoImage}
      followedByMe={!!reze.followedByMe}
      onFollowPress={useReportFollow(sectionId || undefined)}
    />
  );
}
