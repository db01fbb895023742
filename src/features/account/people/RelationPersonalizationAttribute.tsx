/*
 * Shows a person's relation on a card and hands the whole profile to `handleEdit` when the card is
 * pressed. The visible text and the value for screen readers both come from `relationName`, so the
 * two agree.
 */
import { t } from "@/core/i18n/translator";
import { VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { PersonalizationCard } from "./PersonalizationCard";
import { relationName } from "./relations";
import type { BuyerProfile } from "./useBuyerPreferences";
import { useBuyerProfileActions } from "./useBuyerProfileActions";

/** Who the person is to the user. */
export function RelationPersonalizationAttribute({ profile }: { profile?: BuyerProfile }) {
  const { handleEdit } = useBuyerProfileActions();
  // Has to stay below the hook: React needs the same hooks on each render, whether there is a
  // profile yet or not.
  if (!profile) return null;
  const { name, relation } = profile;
  return (
    <PersonalizationCard
      accessibilityLabel={t("AccountV2.BuyerProfilePersonalization.EditProfileAccessibilityLabel", {
        profileName: name ?? "",
      })}
      accessibilityValue={{ text: relationName(relation) }}
      testID={`relation-personalization-${relation}`}
      onPress={() => handleEdit(profile)}
    >
      <VStack flexShrink={1}>
        <Text variant="captionBold" color="text-tertiary" marginBottom="space-4">
          {t("AccountV2.BuyerProfilePersonalization.Relation")}
        </Text>
        <Text variant="bodyTitleSmall">{relationName(relation)}</Text>
      </VStack>
    </PersonalizationCard>
  );
}
