import { EntityType, type SearchReferrer } from "@/analytics/vocabulary";
import { Tile } from "@/features/feed/cards/small/Tile";
import type { Category } from "@/features/feed/legacy/sections/sections";
import type { FeedEntity } from "@/features/feed/legacy/tracking";
import { EntityCard } from "./EntityCard";
import { Grid } from "./Grid";

export interface CategoryPress {
  viewProps: { xPos: number; yPos: number; item: Category };
  referrer: SearchReferrer;
}

interface Props {
  categories: readonly Category[];
  referrer: SearchReferrer;
  handleCategoryPress: (press: CategoryPress) => void;
  onCategoryView?: (entity: FeedEntity) => void;
}

/** Categories to search in. TODO(search): their pictures. */
export const CategoryGrid = ({ categories, referrer, handleCategoryPress, onCategoryView }: Props) => (
  <Grid
    data={categories}
    spaceBetweenItems="space-8"
    renderItem={({ item, xPos, yPos }) => (
      <EntityCard
        entityInfo={{ xPos, yPos, entityId: item.categoryGid, entityType: EntityType.SearchCategory }}
        onView={onCategoryView}
      >
        <Tile
          label={item.name ?? ""}
          onPress={() => handleCategoryPress({ viewProps: { xPos, yPos, item }, referrer })}
        />
      </EntityCard>
    )}
  />
);
