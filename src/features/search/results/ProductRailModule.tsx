import { useCardWidth } from "@/features/feed/sizes/cardWidth";
import { Box } from "@/shared/components/box/Box";
import type { SearchModule } from "../modular/searchModules";
import { ModuleShelf } from "./ModuleShelf";
import { ResultProductCard } from "./ResultProductCard";

export function ProductRailModule({ module }: { module: SearchModule<"ProductRail"> }) {
  const { thumbnailCardWidth } = useCardWidth("SHELF");
  return (
    <ModuleShelf
      title={module.title}
      data={module.products}
      keyExtractor={({ id }) => id}
      renderItem={({ item, index }) => (
        <Box width={thumbnailCardWidth}>
          <ResultProductCard product={item} module={module} xPos={index} isSmall />
        </Box>
      )}
    />
  );
}
