import { useActions } from "@/core/state/hooks";
import { SectionType } from "@/features/store/media/sectionTypes";
import { useNavigateToCollection } from "@/features/store/page/useNavigateToCollection";
import { CollectionShelf } from "./CollectionShelf";
import { CollectionsChipShelf } from "./CollectionsChipShelf";
import type { CollectionsSectionRecord } from "./storeSections";
import { useSectionItemReports } from "./useSectionItemReports";

export type StoreCollection = NonNullable<CollectionsSectionRecord["collections"]>[number];

interface Place {
  item: StoreCollection;
  xPos: number;
}

export interface CollectionActions {
  onCollectionPress: (place: Place) => void;
  onCollectionImpression: (place: Place) => void;
}

interface Props {
  section: CollectionsSectionRecord;
  rezeId: string;
}

/** The merchant's own choices of products, with their pictures or as small chips. */
export function CollectionsSection({ section, rezeId }: Props) {
  const reports = useSectionItemReports(rezeId);
  const navigateToCollection = useNavigateToCollection();
  const { send: actions } = useActions(
    (): { [Name in keyof CollectionActions]: CollectionActions[Name] } => ({
      onCollectionPress({ item: { id }, xPos }) {
        reports.pressed({ entityId: id, xPos });
        navigateToCollection({ rezeId, collectionId: id });
      },
      onCollectionImpression: ({ item: { id }, xPos }) => reports.seen({ entityId: id, xPos }),
    }),
  );
  const { title, layout, collections } = section;
  if (!collections?.length) return null;
  const Collections = layout?.__typename === SectionType.CHIP_SHELF ? CollectionsChipShelf : CollectionShelf;
  return <Collections title={title} collections={collections} actions={actions} />;
}
