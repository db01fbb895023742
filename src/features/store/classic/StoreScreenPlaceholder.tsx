import { FeedPlaceholder } from "@/features/feed/placeholders/FeedPlaceholder";
import { HEADER_HEIGHT } from "@/features/store/page/metrics";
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
    <FeedPlaceholder />
  </FullScreenPlaceholder>
);
