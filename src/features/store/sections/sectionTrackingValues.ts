import { EntityType } from "@/analytics/vocabulary";

/** What every section of a store has, whatever it shows. */
export interface TrackedSection {
  __typename: string;
  id: string;
  gid?: { domain?: string | null; modelId?: string | null } | null;
  layout?: { __typename: string } | null;
}

const itemTypes = new Map<string, EntityType>([
  ["CategoriesSection", EntityType.Category],
  ["CollectionsSection", EntityType.Collection],
  ["MinisEntryPointsV2Section", EntityType.MiniApp],
  ["MinisExtensionsSection", EntityType.MiniExtension],
  ["ProductsSection", EntityType.Product],
]);

/** What reports say of a section, and of the things in it. */
export const getSectionTrackingValues = ({ __typename, id, gid, layout }: TrackedSection) => ({
  sectionEntityId: gid?.modelId || id,
  sectionId: id,
  sectionItemEntityType: itemTypes.get(__typename) ?? EntityType.Unknown,
  sectionEntityType: EntityType.StoreSection as EntityType,
  sectionFormat: layout?.__typename ?? "",
  sectionServerId: gid?.modelId ?? "",
});
