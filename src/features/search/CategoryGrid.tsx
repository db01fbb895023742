import { memo } from "react";
import { EntityType, type SearchReferrer } from "@/analytics/vocabulary";
import { useActions } from "@/core/state/hooks";
import type { FeedEntity } from "@/features/feed/legacy/tracking";
import { Box } from "@/shared/components/box/Box";
import { Grid } from "@/shared/components/grid/Grid";
import { HStack } from "@/shared/components/layout/Stack";
import type { ColorToken } from "@/shared/components/theme/theme";
import { CategoryTile, type CategoryTileAspectRatio, CategoryTilePlaceHolder } from "./CategoryTile";
import { EntityCard } from "./EntityCard";

export interface Category {
  categoryGid: string;
  name?: string | null;
  /** A picture's address. */
  icon?: string | null;
}

export interface CategoryPress {
  viewProps: { xPos: number; yPos: number; item: Category };
  referrer: SearchReferrer;
}

interface TileLook {
  /** Default: that of a standard tile. */
  aspectRatio?: CategoryTileAspectRatio;
  backgroundColor?: ColorToken;
}

interface Props extends TileLook {
  categories: readonly Category[];
  referrer: SearchReferrer;
  handleCategoryPress: (press: CategoryPress) => void;
  onCategoryView?: (entity: FeedEntity) => void;
  /** For places that stand within margins already. */
  hideGutters?: boolean;
}

/** Categories to search in. */
export function CategoryGrid({
  categories,
  referrer,
  handleCategoryPress,
  onCategoryView,
  hideGutters = false,
  ...look
}: Props) {
  const { send } = useActions(() => ({
    press: (viewProps: CategoryPress["viewProps"]) => handleCategoryPress({ viewProps, referrer }),
  }));
  return (
    <Box paddingHorizontal={hideGutters ? undefined : "screen-margin"}>
      <Grid
        data={categories}
        spaceBetweenItems="space-8"
        renderItem={({ item, xPos, yPos }) => (
          <EntityCard
            entityInfo={{ xPos, yPos, entityId: item.categoryGid, entityType: EntityType.SearchCategory }}
            onView={onCategoryView}
          >
            <CategoryGridItem
              {...look}
              category={item}
              xPos={xPos}
              yPos={yPos}
              handleCategoryPress={send.press}
            />
          </EntityCard>
        )}
      />
    </Box>
  );
}

interface ItemProps extends TileLook {
  category: Category;
  xPos: number;
  yPos: number;
  handleCategoryPress: (viewProps: CategoryPress["viewProps"]) => void;
}

export const CategoryGridItem = memo(function CategoryGridItem({
  category,
  xPos,
  yPos,
  handleCategoryPress,
  ...look
}: ItemProps) {
  return (
    <CategoryTile
      {...look}
      title={category.name ?? ""}
      imageSource={category.icon}
      onPress={() => handleCategoryPress({ item: category, xPos, yPos })}
    />
  );
});

/** Stands where a grid of four will, with the margins at its sides. */
export const CategoryGridListPlaceholder = ({ aspectRatio }: Pick<TileLook, "aspectRatio">) => (
  <Box
    testID="CATEGORY_GRID_LIST_PLACEHOLDER"
    flexGrow={1}
    marginVertical="space-8"
    paddingHorizontal="space-16"
  >
    <Grid
      data={[1, 2, 3, 4]}
      spaceBetweenItems="space-0"
      verticalSpaceBetweenItems="space-8"
      renderItem={() => (
        <HStack>
          <CategoryTilePlaceHolder aspectRatio={aspectRatio} />
        </HStack>
      )}
    />
  </Box>
);
