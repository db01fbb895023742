import { BuyerAttributeKey, type BuyerAttributeSource } from "@app/schema";
import type {
  BuyerAttributeDefinitionsQuery,
  BuyerAttributesOfProfileFragment,
} from "./buyerProfiles.generated";

/** In the order in which they are shown. */
export enum PersonalizationAttributeGroupType {
  Sizing = "Sizing",
  HairCare = "HairCare",
  SkinCare = "SkinCare",
}

export type AttributeDefinition = BuyerAttributeDefinitionsQuery["buyerAttributeDefinitions"][number];

/** What can be known of a person, with what is known of this one. */
export interface DisplayAttribute extends AttributeDefinition {
  values: readonly { value: string; source?: BuyerAttributeSource }[];
}

type Groups = ReadonlyMap<PersonalizationAttributeGroupType, readonly DisplayAttribute[]>;

export interface AttributeGroups {
  genderAttribute?: DisplayAttribute;
  dateOfBirthAttribute?: DisplayAttribute;
  /** Of which something is known: all that belongs to them. */
  withValues: Groups;
  withoutValues: Groups;
}

const groupsOfKeys: { [Key in BuyerAttributeKey]?: PersonalizationAttributeGroupType } = {
  [BuyerAttributeKey.PANTS_SIZE]: PersonalizationAttributeGroupType.Sizing,
  [BuyerAttributeKey.SHIRT_SIZE]: PersonalizationAttributeGroupType.Sizing,
  [BuyerAttributeKey.SHOE_SIZE]: PersonalizationAttributeGroupType.Sizing,
  [BuyerAttributeKey.HAIR_COLOR]: PersonalizationAttributeGroupType.HairCare,
  [BuyerAttributeKey.HAIR_TYPE]: PersonalizationAttributeGroupType.HairCare,
  [BuyerAttributeKey.SKIN_TYPE]: PersonalizationAttributeGroupType.SkinCare,
  [BuyerAttributeKey.SKIN_UNDERTONE]: PersonalizationAttributeGroupType.SkinCare,
  [BuyerAttributeKey.SKIN_TONE]: PersonalizationAttributeGroupType.SkinCare,
};

/** None for what stands by itself or isn't shown. */
export const attributeGroupForAttributeKey = (key: BuyerAttributeKey) => groupsOfKeys[key];

/** Sorts what is known of a person, and what isn't yet, into what the screen shows together. */
export function attributeGroupsOf(
  known: BuyerAttributesOfProfileFragment["attributes"],
  definitions: readonly AttributeDefinition[],
): AttributeGroups {
  const definitionOf = new Map(definitions.map((definition) => [definition.key, definition]));
  const set = known.flatMap(({ key, values }): DisplayAttribute[] => {
    const definition = definitionOf.get(key);
    return definition ? [{ ...definition, values }] : [];
  });
  const setKeys = new Set(set.map(({ key }) => key));
  const unset = definitions
    .filter(({ key }) => !setKeys.has(key))
    .map((definition): DisplayAttribute => ({ ...definition, values: [] }));
  const all = [...set, ...unset];

  const withValues = new Map<PersonalizationAttributeGroupType, DisplayAttribute[]>();
  const withoutValues = new Map<PersonalizationAttributeGroupType, DisplayAttribute[]>();
  for (const attribute of all) {
    const group = attributeGroupForAttributeKey(attribute.key);
    if (!group) continue;
    // Those that are set come first, and make it a group with values for the rest.
    const groups = setKeys.has(attribute.key) || withValues.has(group) ? withValues : withoutValues;
    groups.set(group, [...(groups.get(group) ?? []), attribute]);
  }
  return {
    genderAttribute: all.find(({ key }) => key === BuyerAttributeKey.GENDER),
    dateOfBirthAttribute: all.find(({ key }) => key === BuyerAttributeKey.DATE_OF_BIRTH),
    withValues,
    withoutValues,
  };
}
