import { useWindowDimensions } from "react-native";
import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import { EntityType } from "@/analytics/vocabulary";
import { Box } from "@/shared/components/box/Box";
import { resizeImageForPixelRatio } from "@/shared/components/images/imageUrls";
import { ProductImage } from "@/shared/components/images/ProductImage";
import { Shelf } from "@/shared/components/shelf/Shelf";
import { ScreenWidthContainer } from "@/shared/components/small-views/ScreenWidthContainer";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { Spacing } from "@/shared/components/theme/sizes";
import { Touchable } from "@/shared/components/touchable/Touchable";
import type { StoreCategory } from "./CategoriesSection";
import { useStoreSection } from "./sectionContext";

interface Props {
  categories: readonly StoreCategory[];
  actions: {
    onCategoryPress: (category: StoreCategory, index: number) => void;
    onCategoryImpression: (category: StoreCategory, index: number) => void;
  };
}

const GAP = Spacing["space-24"];

export function CategoryShelf({ categories, actions }: Props) {
  const { generateTrackingId } = useStoreSection();
  return (
    <ScreenWidthContainer>
      <Shelf
        testID="CATEGORY_SHELF"
        data={categories}
        keyExtractor={({ id }) => id}
        spaceBetweenItems={GAP}
        renderItem={({ item, index }) => (
          <TrackingPixel
            id={generateTrackingId({ entityId: item.id, entityType: EntityType.Category })}
            onImpression={() => actions.onCategoryImpression(item, index)}
          >
            <CategoryTile category={item} onPress={() => actions.onCategoryPress(item, index)} />
          </TrackingPixel>
        )}
      />
    </ScreenWidthContainer>
  );
}

/** About three of them fit beside each other, or two with very large text. */
function CategoryTile({ category, onPress }: { category: StoreCategory; onPress: () => void }) {
  const { width: windowWidth } = useWindowDimensions();
  const { maxLines, isAccessibleFontScale } = useTextScaleSettings();
  const width = (windowWidth - 2 * Spacing["screen-margin"]) / (isAccessibleFontScale ? 2 : 3) - GAP;
  return (
    <Box width={width}>
      <Touchable
        testID="CATEGORY_TILE"
        accessibilityRole="imagebutton"
        accessibilityLabel={category.title ?? undefined}
        isListItem
        onPress={() => onPress()}
      >
        <ProductImage
          uri={resizeImageForPixelRatio(category.heroImage, width)}
          thumbhash={category.heroImage?.thumbhash}
          imageAspectRatio={1}
          resizeMode="cover"
          borderRadius="radius-12"
        />
        <Text variant="bodySmall" textAlign="center" paddingTop="space-8" numberOfLines={maxLines(2)}>
          {category.title}
        </Text>
      </Touchable>
    </Box>
  );
}
