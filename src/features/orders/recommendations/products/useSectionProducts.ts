import { useMemo } from "react";
import { calculateGridItemPosition } from "@/core/lib/gridPosition";
import { DisplayKind } from "@/features/feed/legacy/vocabulary";
import { toProduct } from "@/features/feed/products/toProduct";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { getDisplayKind } from "../layout";
import type { ProductsSectionRecord } from "../sections";

/** The section's products as their cards take them, each with its place in the section's layout. */
export function useSectionProducts({ id, layout, products, recommendationContext }: ProductsSectionRecord) {
  const { isAccessibleFontScale } = useTextScaleSettings();
  const nodes = products?.nodes;
  const isGrid = getDisplayKind(layout?.kind) === DisplayKind.GRID;
  const gridColumns = isAccessibleFontScale ? 1 : 2;
  const itemsPerRow = isGrid ? gridColumns : (nodes?.length ?? 0);
  return useMemo(
    () =>
      nodes?.map((product, index) =>
        toProduct({
          product,
          sectionData: { sectionId: id, recommendationContext },
          ...calculateGridItemPosition({ index, itemsPerRow }),
        }),
      ) ?? [],
    [nodes, id, recommendationContext, itemsPerRow],
  );
}
