import { VStack } from "@/shared/components/layout/Stack";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";

const look = { backgroundColor: "bg-overlay-fixed-dark-10", borderRadius: "radius-20" } as const;

/** Stands for the store's first sections. */
export const DynamicStoreListLoadingPlaceholder = () => (
  <VStack marginHorizontal="screen-margin" gap="space-20">
    <PlaceholderBox {...look} height={190} />
    <PlaceholderBox {...look} height={304} />
  </VStack>
);
