import { useStoreScreenColors } from "@/features/store/colors/context";
import { VStack } from "@/shared/components/layout/Stack";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";

/** Stands for the store's first sections. */
export function StoreContentsPlaceholder() {
  const look = {
    backgroundColor: useStoreScreenColors().overlayBackgroundColor.value,
    borderRadius: "radius-20",
  } as const;
  return (
    <VStack marginHorizontal="screen-margin" gap="space-20">
      <PlaceholderBox {...look} height={190} />
      <PlaceholderBox {...look} height={304} />
    </VStack>
  );
}
