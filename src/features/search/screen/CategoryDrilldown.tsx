import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import { Shelf } from "@/shared/components/shelf/Shelf";
import { CategoryTile } from "../CategoryTile";
import {
  type FilterOption,
  getChipConfiguration,
  getFiltersWithChipConfig,
  type ProductFilter,
} from "../filters/productFilters";

interface Tile {
  item: FilterOption;
  xPos: number;
}

interface Props {
  filters: readonly ProductFilter[];
  handlePress: (tile: Tile) => void;
  /** Called when the user first sees a tile. */
  handleImpression?: (tile: Tile) => void;
}

export const drilldownOf = (filters: readonly ProductFilter[]) =>
  getFiltersWithChipConfig(filters).flatMap((filter) => getChipConfiguration(filter)?.options ?? []);

/** The categories within the one that the results are from. */
export function CategoryDrilldown({ filters, handlePress, handleImpression }: Props) {
  const items = drilldownOf(filters);
  if (!items.length) return null;
  return (
    <Shelf
      testID="CATEGORY_DRILLDOWN_LIST"
      data={items}
      keyExtractor={({ label }, index) => `${label}${index}`}
      renderItem={({ item, index: xPos }) => (
        <TrackingPixel id={item.label ?? ""} onImpression={() => handleImpression?.({ item, xPos })}>
          <CategoryTile
            isGrid={false}
            title={item.label ?? ""}
            imageSource={(item.value as { icon?: string } | null)?.icon}
            maxFontSizeMultiplier={1.5}
            onPress={() => handlePress({ item, xPos })}
          />
        </TrackingPixel>
      )}
      style={{ marginVertical: 4 }}
    />
  );
}
