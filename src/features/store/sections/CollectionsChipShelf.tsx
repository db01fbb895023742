import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import { EntityType } from "@/analytics/vocabulary";
import { Chip } from "@/shared/components/forms/Chip";
import { Shelf } from "@/shared/components/shelf/Shelf";
import { ScreenWidthContainer } from "@/shared/components/small-views/ScreenWidthContainer";
import type { CollectionActions, StoreCollection } from "./CollectionsSection";
import { StoreSectionTitle } from "./StoreSectionTitle";
import { useStoreSection } from "./sectionContext";

interface Props {
  title?: string | null;
  collections: readonly StoreCollection[];
  actions: CollectionActions;
}

export function CollectionsChipShelf({ title, collections, actions }: Props) {
  const { generateTrackingId } = useStoreSection();
  return (
    <>
      <StoreSectionTitle title={title} />
      <ScreenWidthContainer>
        <Shelf
          testID="COLLECTIONS_CHIP_SHELF"
          data={collections}
          keyExtractor={({ id }) => id}
          renderItem={({ item, index: xPos }) => (
            <TrackingPixel
              id={generateTrackingId({ entityType: EntityType.CollectionChip, entityId: item.id })}
              onImpression={() => actions.onCollectionImpression({ item, xPos })}
            >
              <Chip
                variant="store"
                testID={`COLLECTION_CHIP-${xPos}`}
                onPress={() => actions.onCollectionPress({ item, xPos })}
              >
                {item.title}
              </Chip>
            </TrackingPixel>
          )}
        />
      </ScreenWidthContainer>
    </>
  );
}
