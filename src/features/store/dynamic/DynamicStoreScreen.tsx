import { DynamicStoreScreenHeaderBackground } from "@/features/store/header/DynamicStoreScreenHeaderBackground";
import { useWayBack } from "@/features/store/header/useWayBack";
import { useStoreScreenContext } from "@/features/store/page/context";
import { DYNAMIC_STORE_HEADER_HEIGHT } from "@/features/store/page/metrics";
import { StoreContentsPlaceholder } from "@/features/store/page/StoreContentsPlaceholder";
import { StoreScreenFrame } from "@/features/store/page/StoreScreenFrame";
import { Header } from "@/shared/components/header/Header";
import { VStack } from "@/shared/components/layout/Stack";
import { FullScreenPlaceholder } from "@/shared/components/placeholder/FullScreenPlaceholder";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";
import { DynamicStoreList } from "./DynamicStoreList";

/** A store with its menu, search and collections in pills that stay at hand. */
export const DynamicStoreScreen = () => (
  <StoreScreenFrame navigationBar={<NavigationBar />} placeholder={<Placeholder />}>
    <DynamicStoreScreenHeaderBackground />
    <DynamicStoreList />
  </StoreScreenFrame>
);

/** The way back. A store without products has its name here. */
function NavigationBar() {
  const { presentedReze, ineligible } = useStoreScreenContext();
  return (
    <Header title={(ineligible.value && presentedReze.value?.name) || undefined} wayBack={useWayBack()} />
  );
}

const Placeholder = () => (
  <FullScreenPlaceholder>
    <VStack gap="space-24">
      <PlaceholderBox height={DYNAMIC_STORE_HEADER_HEIGHT} backgroundColor="bg-overlay-fixed-dark-10" />
      <StoreContentsPlaceholder />
    </VStack>
  </FullScreenPlaceholder>
);
