import { HEADER_HEIGHT } from "@/features/store/page/metrics";
import { StoreContentsPlaceholder } from "@/features/store/page/StoreContentsPlaceholder";
import { Box } from "@/shared/components/box/Box";
import { FullScreenPlaceholder } from "@/shared/components/placeholder/FullScreenPlaceholder";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";

/** A store while it loads: its picture, its name, its products. */
export const StoreScreenPlaceholder = () => (
  <FullScreenPlaceholder>
    <PlaceholderBox height={HEADER_HEIGHT} />
    <Box padding="screen-margin">
      <PlaceholderBox isText width={180} height={24} />
    </Box>
    <StoreContentsPlaceholder />
  </FullScreenPlaceholder>
);
