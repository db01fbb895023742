import type { ReactNode } from "react";
import { useStoreScreenColors } from "@/features/store/colors/context";
import { DynamicStoreScreenHeaderWordmark } from "@/features/store/header/DynamicStoreScreenHeaderWordmark";
import { useStoreScreenContext } from "@/features/store/page/context";
import { DYNAMIC_STORE_HEADER_HEIGHT as HEIGHT } from "@/features/store/page/metrics";
import { Box } from "@/shared/components/box/Box";
import { Text } from "@/shared/components/text/Text";

/** Who the store is. The children stand over its picture. */
export function DynamicStoreListHeader({ children }: { children?: ReactNode }) {
  const { reze } = useStoreScreenContext();
  const backgroundColor = useStoreScreenColors().adjustedBackgroundColor.value;
  const description = reze.value?.visualTheme?.description;
  return (
    <Box paddingBottom="space-24">
      {/* The picture leaves more slowly than the list: what follows in the list must not stand on it. */}
      <Box
        pointerEvents="none"
        position="absolute"
        left={0}
        right={0}
        style={{ top: HEIGHT, height: HEIGHT / 2, backgroundColor }}
      />
      <DynamicStoreScreenHeaderWordmark />
      {children}
      {description && (
        <Text variant="bodySmall" paddingHorizontal="screen-margin" paddingTop="space-16">
          {description}
        </Text>
      )}
    </Box>
  );
}
