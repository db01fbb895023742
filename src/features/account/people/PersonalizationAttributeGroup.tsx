/*
 * Renders a group in one of two forms, chosen by whether an empty display type is given. The empty
 * form is a single button that opens the sheet with all attributes of the group. The other is a
 * heading above a card of rows, each of which opens the sheet with its one attribute. Both use the
 * same group name for what is seen and for the sheet.
 */
import { t } from "@/core/i18n/translator";
import { ElevatedBox } from "@/shared/components/box/ElevatedBox";
import { VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import type { DisplayAttribute, PersonalizationAttributeGroupType } from "./attributeGroups";
import {
  EmptyPersonalizationAttributeGroupBox,
  EmptyPersonalizationAttributeGroupPill,
} from "./EmptyPersonalizationAttributeGroup";
import { GroupedAttributeRow } from "./GroupedAttributeRow";
import { useProfilePersonalizationSheet } from "./useProfilePersonalizationSheet";

/** How a group is offered of which nothing is known. */
export enum EmptyPersonalizationAttributeGroupDisplayType {
  /**
   * Shares its row equally with its neighbours, except at accessibility text sizes.
   */
  Square = "Square",
  /**
   * Sets no share of the row for itself, so several can wrap beside each other.
   */
  Pill = "Pill",
}

interface Props {
  group: PersonalizationAttributeGroupType;
  attributes: readonly DisplayAttribute[];
  /**
   * Passed to the sheet hook, which is called ahead of the branch so that both forms run the same
   * hooks.
   */
  profileId: string;
  /** Without one the group has values. */
  emptyDisplayType?: EmptyPersonalizationAttributeGroupDisplayType;
}

/** What belongs together of a person, such as all sizes. */
export function PersonalizationAttributeGroup({ group, attributes, profileId, emptyDisplayType }: Props) {
  const { show } = useProfilePersonalizationSheet(profileId);
  const groupName = t(`AccountV2.BuyerProfilePersonalization.Groups.${group}`);
  // The values themselves aren't looked at: the caller has to sort groups into empty and filled.
  // Both enum members are non-empty strings, so a plain truth check finds either.
  if (emptyDisplayType) {
    const Empty =
      emptyDisplayType === EmptyPersonalizationAttributeGroupDisplayType.Pill
        ? EmptyPersonalizationAttributeGroupPill
        : EmptyPersonalizationAttributeGroupBox;
    // Both components take the same props, which lets one element serve for the two.
    return (
      <Empty
        groupName={groupName}
        accessibilityLabel={t("AccountV2.BuyerProfilePersonalization.Groups.AddA11yLabel", { groupName })}
        testID={`empty-group-${group}`}
        onPress={() => show(groupName, attributes)}
      />
    );
  }
  return (
    <VStack gap="space-12">
      <Text variant="bodyTitleLarge" color="text-secondary" accessibilityRole="header">
        {groupName}
      </Text>
      <ElevatedBox
        padding="space-16"
        borderRadius="radius-20"
        borderWidth={1}
        borderColor="bg-overlay-fixed-dark-04"
        shadow="xsSurface"
      >
        <GroupedAttributeRow attributes={attributes} onEdit={(attribute) => show(groupName, [attribute])} />
      </ElevatedBox>
    </VStack>
  );
}
