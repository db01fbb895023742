import { memo, useState } from "react";
import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import { EntityType } from "@/analytics/vocabulary";
import { useCardWidth } from "@/features/feed/sizes/cardWidth";
import { Box } from "@/shared/components/box/Box";
import { ProductCollage } from "@/shared/components/images/ProductCollage";
import { Shelf } from "@/shared/components/shelf/Shelf";
import { ScreenWidthContainer } from "@/shared/components/small-views/ScreenWidthContainer";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { Touchable } from "@/shared/components/touchable/Touchable";
import type { CollectionActions, StoreCollection } from "./CollectionsSection";
import { StoreSectionTitle } from "./StoreSectionTitle";
import { useStoreSection } from "./sectionContext";

interface Props {
  title?: string | null;
  collections: readonly StoreCollection[];
  actions: CollectionActions;
}

/** Width over height. */
const ASPECT_RATIO = 1.3;

export function CollectionShelf({ title, collections, actions }: Props) {
  const { generateTrackingId } = useStoreSection();
  const { cardWidth } = useCardWidth("SHELF", { cardsPerRow: 1.5 });
  return (
    <>
      <StoreSectionTitle title={title} />
      <ScreenWidthContainer>
        <Shelf
          testID="COLLECTION_SHELF"
          data={collections}
          keyExtractor={({ id }) => id}
          cardWidth={cardWidth}
          snapScroll
          renderItem={({ item, index: xPos }) => (
            <TrackingPixel
              id={generateTrackingId({ entityType: EntityType.Collection, entityId: item.id })}
              onImpression={() => actions.onCollectionImpression({ item, xPos })}
            >
              <CollectionShelfItem
                item={item}
                cardWidth={cardWidth}
                onPress={() => actions.onCollectionPress({ item, xPos })}
              />
            </TrackingPixel>
          )}
        />
      </ScreenWidthContainer>
    </>
  );
}

interface ItemProps {
  item: StoreCollection;
  /** In points. */
  cardWidth: number;
  onPress: () => void;
}

/** A collection with its picture. Without one, or when it doesn't load, its products stand for it. */
export const CollectionShelfItem = memo(function CollectionShelfItem({
  item: { title, heroImage, productImages },
  cardWidth,
  onPress,
}: ItemProps) {
  const { maxLines } = useTextScaleSettings();
  const [hasFailed, setHasFailed] = useState(false);
  return (
    <Box width={cardWidth}>
      <ProductCollage
        title={title ?? ""}
        images={heroImage?.url && !hasFailed ? [heroImage] : (productImages ?? [])}
        cardWidth={cardWidth}
        aspectRatio={ASPECT_RATIO}
        onPress={onPress}
        onImageError={() => setHasFailed(true)}
      />
      {/* Screen readers have the picture, which says the title itself. */}
      <Touchable accessible={false} onPress={onPress}>
        <Text variant="bodyTitleSmall" paddingTop="space-8" numberOfLines={maxLines(2)}>
          {title}
        </Text>
      </Touchable>
    </Box>
  );
});
