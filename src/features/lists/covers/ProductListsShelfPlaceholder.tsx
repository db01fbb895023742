import { HStack } from "@/shared/components/layout/Stack";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";
import { CARD_HEIGHT } from "./coverLayouts";

/** In the place of lists that are on their way. */
export const ProductListsShelfPlaceholder = ({ cardWidth }: { cardWidth: number }) => (
  <HStack gap="space-8" paddingHorizontal="screen-margin" overflow="hidden">
    {["first", "second", "third"].map((card) => (
      <PlaceholderBox key={card} width={cardWidth} height={CARD_HEIGHT} borderRadius="radius-12" />
    ))}
  </HStack>
);
