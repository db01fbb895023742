import { t } from "@/core/i18n/translator";
import { AccountAvatar } from "@/features/account/avatar/AccountAvatar";
import { AvatarTooltip } from "@/features/account/avatar/AvatarTooltip";
import { HeaderButton } from "@/navigation/chrome/HeaderButton";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { useIdentityWithAvatar } from "@/network/session/useIdentityWithAvatar";
import { Box } from "@/shared/components/box/Box";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { useAvatarUrl } from "@/shop/account/useAvatarUrl";
import { TovoCashHeaderButton } from "@/shop/rewards/TovoCashHeaderButton";

/** Who the user is, and the ways to their cash and the settings. */
export function ProfileHeader() {
  const navigation = useTovoNavigation();
  const { identity, currentUser } = useIdentityWithAvatar({ fetchPolicy: "cache-first" });
  const hasPhoto = useAvatarUrl({ currentUser }) !== undefined;
  const name = identity?.name ?? identity?.email;
  return (
    <Box marginTop="space-20">
      <HStack alignItems="center" gap="space-8">
        {/* A guest has nobody yet who would see their photo. */}
        <AccountAvatar currentUser={currentUser} suppressTouchable={!identity} />
        <VStack flex={1}>
          <Text variant="subtitle" numberOfLines={1} accessibilityRole="header">
            {name ?? t("Account.MainPage.Header.Guest")}
          </Text>
          {identity?.name && (
            <Text variant="caption" color="text-tertiary" numberOfLines={1}>
              {identity.email}
            </Text>
          )}
        </VStack>
        <TovoCashHeaderButton variant="pill" />
        <HeaderButton
          icon="settings"
          color="text"
          accessibilityRole="button"
          accessibilityLabel={t("Account.MainPage.Header.Settings")}
          onPress={() => navigation.navigate("Account.Settings")}
        />
      </HStack>
      {identity && currentUser && !hasPhoto && <AvatarTooltip />}
    </Box>
  );
}
