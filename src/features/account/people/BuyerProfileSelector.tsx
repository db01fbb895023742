import { BuyerProfileRelation } from "@app/schema";
import { t } from "@/core/i18n/translator";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { EmptyPersonalizationAttributeGroupPill } from "./EmptyPersonalizationAttributeGroup";
import { named } from "./relations";
import { SubProfileAvatar } from "./SubProfileAvatar";
import type { BuyerProfile } from "./useBuyerPreferences";
import { useBuyerProfileActions } from "./useBuyerProfileActions";

const ADD_PROFILE_CHIP_TEST_ID = "add-profile-chip";

/** The way to the others whom the user shops for, and to one more. */
export function BuyerProfileSelector({ profiles }: { profiles: readonly BuyerProfile[] }) {
  const navigation = useTovoNavigation();
  const { handleCreate } = useBuyerProfileActions();
  const others = profiles.filter(({ relation }) => relation !== BuyerProfileRelation.SELF).map(named);
  const add = t("AccountV2.BuyerProfilePersonalization.Profiles.Add");
  return (
    <VStack gap="space-12">
      <Text variant="bodyTitleLarge" color="text-secondary" accessibilityRole="header">
        {t("AccountV2.BuyerProfilePersonalization.Profiles.Title")}
      </Text>
      <HStack flexWrap="wrap" alignItems="center" gap="space-8">
        {others.map((profile) => (
          <Touchable
            key={profile.id}
            accessibilityRole="button"
            accessibilityLabel={profile.name ?? ""}
            style={{ maxWidth: "100%" }}
            onPress={() => navigation.navigate("Account.Personalization", { profileId: profile.id })}
          >
            <SubProfileAvatar
              profile={profile}
              padding="space-4"
              paddingRight="space-12"
              borderRadius="radius-max"
              borderWidth={1}
              borderColor="border"
            />
          </Touchable>
        ))}
        <EmptyPersonalizationAttributeGroupPill
          groupName={add}
          accessibilityLabel={add}
          testID={ADD_PROFILE_CHIP_TEST_ID}
          onPress={handleCreate}
        />
      </HStack>
    </VStack>
  );
}
