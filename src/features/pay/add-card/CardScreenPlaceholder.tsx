import { Box } from "@/shared/components/box/Box";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";

/** Stands for a card's form, below the screen's header. */
export const CardScreenPlaceholder = () => (
  <Box gap="space-12" testID="card-screen-placeholder">
    <PlaceholderBox isText height={16} width="80%" />
    <PlaceholderBox isText height={14} width={120} />
    <PlaceholderBox height={56} borderRadius="radius-8" />
  </Box>
);
