import { Box } from "@/shared/components/box/Box";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";

/** A row with a store on its way. */
export const FollowedRezePlaceholder = () => (
  <Box flexDirection="row" alignItems="center" marginHorizontal="screen-margin">
    <PlaceholderBox width={44} height={44} borderRadius="radius-12" />
    <Box flex={1} marginHorizontal="space-16">
      <PlaceholderBox isText width={170} height={18} />
    </Box>
    <PlaceholderBox width={89} height={26} borderRadius="radius-8" />
  </Box>
);
