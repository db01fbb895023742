import type { FollowAction } from "@/analytics/buyerEvents/actions";
import { t } from "@/core/i18n/translator";
import { Avatar } from "@/shared/components/avatar/Avatar";
import { Box } from "@/shared/components/box/Box";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { FollowButton } from "@/shop/store/follow/FollowButton";
import type { FollowedRezeFragment } from "@/shop/store/follow/followedShops.generated";

interface Props {
  reze: FollowedRezeFragment;
  /** Its place in the list. */
  yPosition: number;
  onRezePress: (id: string, yPosition: number) => void;
  reportFollowEvent: (action: FollowAction, id: string) => void;
}

/** A store in a list of those that the user follows. */
export function FollowedReze({ reze, yPosition, onRezePress, reportFollowEvent }: Props) {
  const { flexDirection, isAccessibleFontScale, maxLines } = useTextScaleSettings();
  const { id, name, followedByMe, visualTheme } = reze;
  return (
    <Box
      flexDirection={flexDirection}
      justifyContent="space-between"
      alignItems={isAccessibleFontScale ? "flex-start" : "center"}
      gap="space-8"
      marginVertical="space-8"
    >
      <Touchable
        accessibilityRole="button"
        accessibilityLabel={name ?? undefined}
        accessibilityHint={t("Discovery.ShopsYouFollow.ViewReze")}
        style={{ flexShrink: 1 }}
        onPress={() => onRezePress(id, yPosition)}
      >
        <Box flexDirection="row" alignItems="center">
          <Avatar size="m" image={visualTheme?.logoImage} name={name} />
          <Box flexShrink={1} marginLeft="space-8" padding={isAccessibleFontScale ? "space-0" : "space-8"}>
            <Text variant="bodySmall" numberOfLines={maxLines(2)}>
              {name}
            </Text>
          </Box>
        </Box>
      </Touchable>
      <FollowButton
        testID="FOLLOWED_REZE_FOLLOW_BUTTON"
        size="compact"
        rezeId={id}
        rezeImage={visualTheme?.logoImage}
        followedByMe={!!followedByMe}
        onFollowPress={reportFollowEvent}
      />
    </Box>
  );
}
