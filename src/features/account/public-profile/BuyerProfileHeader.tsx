import { t } from "@/core/i18n/translator";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { useIdentityWithAvatar } from "@/network/session/useIdentityWithAvatar";
import { Button } from "@/shared/components/buttons/Button";
import { VStack } from "@/shared/components/layout/Stack";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";
import { Text } from "@/shared/components/text/Text";
import { useAvatarUrl } from "@/shop/account/useAvatarUrl";
import { BuyerAccountAvatarImage, PROFILE_AVATAR_SIZE } from "./BuyerAccountAvatarImage";
import type { useBuyerProfile } from "./useBuyerProfile";

interface Props {
  userProfile: NonNullable<ReturnType<typeof useBuyerProfile>["userProfile"]>;
  isOwn: boolean;
}

export function BuyerProfileHeader({ userProfile: { id, displayName, bio, avatar }, isOwn }: Props) {
  const navigation = useTovoNavigation();
  const { currentUser } = useIdentityWithAvatar({ fetchPolicy: "cache-first" });
  const ownAvatarUrl = useAvatarUrl({ currentUser });
  return (
    <VStack alignItems="center" gap="space-8" paddingTop="space-16" paddingBottom="space-32">
      <BuyerAccountAvatarImage avatarUrl={isOwn ? ownAvatarUrl : avatar?.image?.url} />
      <Text variant="sectionTitle" textAlign="center" accessibilityRole="header" marginTop="space-8">
        {displayName || t(`AccountV2.BuyerProfile.${isOwn ? "OwnNameless" : "Nameless"}`)}
      </Text>
      {!!bio && (
        <Text color="text-secondary" textAlign="center">
          {bio}
        </Text>
      )}
      {isOwn && (
        <Button
          variant="secondary"
          text={t("AccountV2.BuyerProfile.Edit")}
          containerStyle={{ marginTop: 8 }}
          onPress={() => navigation.navigate("Account.EditProfile", { handle: id })}
        />
      )}
    </VStack>
  );
}

export const BuyerProfileHeaderSkeleton = () => (
  <VStack alignItems="center" gap="space-12" paddingTop="space-16">
    <PlaceholderBox width={PROFILE_AVATAR_SIZE} height={PROFILE_AVATAR_SIZE} borderRadius="radius-max" />
    <PlaceholderBox isText width={190} height={40} />
    <PlaceholderBox isText width={250} height={18} />
  </VStack>
);
