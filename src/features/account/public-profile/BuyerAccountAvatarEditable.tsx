import { t } from "@/core/i18n/translator";
import { useUploadAvatarSheet } from "@/features/account/avatar/useUploadAvatarSheet";
import { useIdentityWithAvatar } from "@/network/session/useIdentityWithAvatar";
import { Box } from "@/shared/components/box/Box";
import { VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { useAvatarUrl } from "@/shop/account/useAvatarUrl";
import { BuyerAccountAvatarImage } from "./BuyerAccountAvatarImage";

/** The user's own photo. A press changes it. */
export function BuyerAccountAvatarEditable() {
  const { currentUser } = useIdentityWithAvatar();
  const avatarUrl = useAvatarUrl({ currentUser });
  const { showUploadAvatarSheet } = useUploadAvatarSheet();
  return (
    <Touchable
      testID="edit-avatar-button"
      accessibilityRole="button"
      accessibilityLabel={t("Account.MainPage.Avatar.ChangePhotoA11yLabel")}
      onPress={() => showUploadAvatarSheet({ hasExistingAvatar: avatarUrl !== undefined })}
      style={{ alignSelf: "center" }}
    >
      <VStack alignItems="center">
        <BuyerAccountAvatarImage avatarUrl={avatarUrl} />
        <Box
          marginTop="-space-16"
          paddingHorizontal="space-12"
          paddingVertical="space-4"
          borderRadius="radius-max"
          borderWidth={1}
          borderColor="border-secondary"
          backgroundColor="bg-fill"
        >
          <Text variant="caption">{t("AccountV2.BuyerProfileEdit.AvatarEdit.CTA")}</Text>
        </Box>
      </VStack>
    </Touchable>
  );
}
