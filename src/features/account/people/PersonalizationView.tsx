/*
 * Lays out everything known of one person: relation, gender and age first, then the groups with
 * values, then those without, and the memories last. The groups arrive already split into two
 * maps, and both are read in one fixed order of the enum. The view keeps no state of its own and
 * adds only the deletion of memories, which it turns into a yes or no for the rows. Several parts
 * depend on whether the profile is the user's own.
 */
import { BuyerProfileRelation } from "@app/schema";
import { bugsnag } from "@/core/crash/bugsnag";
import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { VStack } from "@/shared/components/layout/Stack";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { useToast } from "@/shared/components/toast/useToast";
import { type AttributeGroups, PersonalizationAttributeGroupType } from "./attributeGroups";
import { BuyerProfileSelector } from "./BuyerProfileSelector";
import { useDeleteBuyerProfileMemory } from "./buyerProfileChanges";
import { DemographicPersonalizationAttribute } from "./DemographicPersonalizationAttribute";
import { Memories } from "./Memories";
import type { Memory } from "./MemoryRow";
import {
  EmptyPersonalizationAttributeGroupDisplayType as EmptyDisplayType,
  PersonalizationAttributeGroup,
} from "./PersonalizationAttributeGroup";
import { PersonalizationPreferencesBanner } from "./PersonalizationPreferencesBanner";
import { RelationPersonalizationAttribute } from "./RelationPersonalizationAttribute";
import type { BuyerProfile } from "./useBuyerPreferences";

interface Props {
  profile: BuyerProfile;
  profiles: readonly BuyerProfile[];
  /**
   * An attribute that is missing here for gender or date of birth leaves its card out.
   */
  groups: AttributeGroups;
}

/** A fixed order: what the user has just changed stays in its place. */
const allGroups = Object.values(PersonalizationAttributeGroupType);

export function PersonalizationView({ profile, profiles, groups }: Props) {
  // Comes from the text scale, so the cards at the top, and the empty groups while no group has
  // values, can change direction together.
  const { flexDirection } = useTextScaleSettings();
  const deleteProfileMemory = useDeleteBuyerProfileMemory();
  const { showErrorWithNetworkCheck } = useToast();
  const profileId = profile.id;
  // The banner and the selector of other profiles belong to the user's own profile; another
  // person's shows the relation card instead.
  const isOwn = profile.relation === BuyerProfileRelation.SELF;
  // Looks at groups only: a known gender or age doesn't count. It decides the form of the empty
  // groups: squares side by side while they are all there is, wrapping pills once filled groups
  // stand above them.
  const hasValues = groups.withValues.size > 0;

  // Must not reject, because the row awaits the answer to know whether to come back. Each error is
  // therefore caught here and becomes false.
  async function deleteMemory({ handle }: Memory) {
    try {
      await deleteProfileMemory(profileId, handle);
      // Reached only when the deletion didn't throw, so true leaves the row hidden.
      return true;
    } catch (error) {
      // The error goes to the crash reports as a warning, and the user gets a toast; the row's
      // return alone wouldn't say why.
      bugsnag.warn(error);
      showErrorWithNetworkCheck(t("AccountV2.BuyerProfilePersonalization.MemoriesSection.Error"));
      return false;
    }
  }

  return (
    <VStack gap="space-24">
      <VStack gap="space-24" paddingHorizontal="screen-margin">
        {isOwn && <PersonalizationPreferencesBanner />}
        {isOwn && <BuyerProfileSelector profiles={profiles} />}
        <Box flexDirection={flexDirection} gap="space-8">
          {!isOwn && <RelationPersonalizationAttribute profile={profile} />}
          <DemographicPersonalizationAttribute attribute={groups.genderAttribute} profileId={profileId} />
          <DemographicPersonalizationAttribute
            attribute={groups.dateOfBirthAttribute}
            profileId={profileId}
          />
        </Box>
        {allGroups.map((group) => {
          // A group that isn't in the map gives undefined, which React renders as nothing, so the
          // fixed order can have gaps.
          const attributes = groups.withValues.get(group);
          return (
            attributes && (
              <PersonalizationAttributeGroup
                key={group}
                group={group}
                attributes={attributes}
                profileId={profileId}
              />
            )
          );
        })}
        {groups.withoutValues.size > 0 && (
          <Box
            flexDirection={hasValues ? "row" : flexDirection}
            flexWrap={hasValues ? "wrap" : undefined}
            gap="space-8"
          >
            {allGroups.map((group) => {
              // The same walk over the other map. The attributes are handed on even though they
              // have no values, since a press on the empty group opens the sheet with them.
              const attributes = groups.withoutValues.get(group);
              return (
                attributes && (
                  <PersonalizationAttributeGroup
                    key={group}
                    group={group}
                    attributes={attributes}
                    profileId={profileId}
                    emptyDisplayType={hasValues ? EmptyDisplayType.Pill : EmptyDisplayType.Square}
                  />
                )
              );
            })}
          </Box>
        )}
      </VStack>
      <Memories memories={profile.memories} onDelete={deleteMemory} profileId={profileId} />
    </VStack>
  );
}
