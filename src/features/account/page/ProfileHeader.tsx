import { t } from "@/core/i18n/translator";
import { AccountAvatar } from "@/features/account/avatar/AccountAvatar";
import { HeaderButton } from "@/navigation/chrome/HeaderButton";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { useIdentityWithAvatar } from "@/network/session/useIdentityWithAvatar";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { TovoCashHeaderButton } from "@/shop/rewards/TovoCashHeaderButton";

/** Who the user is, and the ways to their cash and the settings. */
export function ProfileHeader() {
  const navigation = useTovoNavigation();
  const { identity, currentUser } = useIdentityWithAvatar({ fetchPolicy: "cache-first" });
  const name = identity?.name ?? identity?.email;
  return (
    <HStack marginTop="space-20" alignItems="center" gap="space-8">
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
  );
}
