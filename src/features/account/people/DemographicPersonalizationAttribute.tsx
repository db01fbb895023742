/*
 * Shows one attribute as a card, whose press opens the sheet for that attribute alone, under the
 * same label that screen readers hear. The plus sign stands there only while the attribute has no
 * values.
 */
import { Box } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import { AttributeValuesView, attributeLabel, spokenValuesOf } from "./AttributeValuesView";
import type { DisplayAttribute } from "./attributeGroups";
import { PersonalizationCard } from "./PersonalizationCard";
import { useProfilePersonalizationSheet } from "./useProfilePersonalizationSheet";

interface Props {
  /**
   * Without one nothing is rendered, so the caller needn't check first.
   */
  attribute?: DisplayAttribute;
  profileId: string;
}

/** The person's gender or age. */
export function DemographicPersonalizationAttribute({ attribute, profileId }: Props) {
  // Called ahead of the early return, because React needs the same hooks in each render, whether
  // there is an attribute or not.
  const { show } = useProfilePersonalizationSheet(profileId);
  if (!attribute) return null;
  const label = attributeLabel(attribute.key);
  return (
    <PersonalizationCard
      accessibilityLabel={label}
      accessibilityValue={spokenValuesOf(attribute)}
      testID={`demographic-${attribute.key}`}
      onPress={() => show(label, [attribute])}
    >
      <Box flex={1}>
        <AttributeValuesView attribute={attribute} />
      </Box>
      {attribute.values.length === 0 && <Icon name="plus-sign" size="m" color="text-tertiary" />}
    </PersonalizationCard>
  );
}
