import { DynamicStoreScreenHeaderWordmark } from "@/features/store/header/DynamicStoreScreenHeaderWordmark";
import { Box } from "@/shared/components/box/Box";
import { Text } from "@/shared/components/text/Text";
import { useStoreScreenContext } from "./context";

/** Who the store is. */
export function StoreScreenListHeader() {
  const { reze } = useStoreScreenContext();
  const description = reze.value?.visualTheme?.description;
  return (
    <Box paddingBottom="space-24">
      <DynamicStoreScreenHeaderWordmark />
      {description && (
        <Text variant="bodySmall" paddingHorizontal="screen-margin" paddingTop="space-16">
          {description}
        </Text>
      )}
    </Box>
  );
}
