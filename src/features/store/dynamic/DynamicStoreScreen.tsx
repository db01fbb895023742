import { DynamicStoreScreenHeaderBackground } from "@/features/store/header/DynamicStoreScreenHeaderBackground";
import { DYNAMIC_STORE_HEADER_HEIGHT } from "@/features/store/page/metrics";
import { StoreScreenFrame } from "@/features/store/page/StoreScreenFrame";
import { DynamicStoreList } from "@/features/store/sections/DynamicStoreList";
import { DynamicStoreListLoadingPlaceholder } from "@/features/store/sections/DynamicStoreListLoadingPlaceholder";
import { Header } from "@/shared/components/header/Header";
import { VStack } from "@/shared/components/layout/Stack";
import { FullScreenPlaceholder } from "@/shared/components/placeholder/FullScreenPlaceholder";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";

/** A store with its menu, search and collections in pills that stay at hand. */
export const DynamicStoreScreen = () => (
  <StoreScreenFrame navigationBar={<Header />} placeholder={<Placeholder />}>
    <DynamicStoreScreenHeaderBackground />
    <DynamicStoreList />
  </StoreScreenFrame>
);

const Placeholder = () => (
  <FullScreenPlaceholder>
    <VStack gap="space-24">
      <PlaceholderBox height={DYNAMIC_STORE_HEADER_HEIGHT} backgroundColor="bg-overlay-fixed-dark-10" />
      <DynamicStoreListLoadingPlaceholder />
    </VStack>
  </FullScreenPlaceholder>
);
