import { avatarSize } from "@/shared/components/avatar/avatarSizes";
import { Grid } from "@/shared/components/grid/Grid";
import { VStack } from "@/shared/components/layout/Stack";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";

const look = { backgroundColor: "bg-overlay-highlight", borderRadius: "radius-20" } as const;

/** The menu while it loads. */
export const DynamicStoreMenuPlaceholder = () => (
  <VStack gap="space-20" marginTop="space-8">
    <VStack gap="space-12">
      <PlaceholderBox {...look} width={avatarSize.m} height={avatarSize.m} borderRadius="radius-12" />
      <PlaceholderBox {...look} isText height={52} />
    </VStack>
    <Grid
      data={[0, 1, 2, 3]}
      spaceBetweenItems="space-12"
      renderItem={() => <PlaceholderBox {...look} height={175} />}
    />
    <PlaceholderBox {...look} height={126} />
    <PlaceholderBox {...look} height={200} />
  </VStack>
);
