import { Box } from "@/shared/components/box/Box";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";

export const PasskeyPlaceholder = () => (
  <Box gap="space-16" paddingHorizontal="screen-margin" paddingVertical="space-12">
    {[1, 2, 3].map((row) => (
      <Box key={row} flexDirection="row" alignItems="center" gap="space-12">
        <PlaceholderBox width={44} height={44} borderRadius="radius-12" />
        <Box flexShrink={1} gap="space-12">
          <PlaceholderBox isText width={250} height={16} maxWidth="100%" />
          <PlaceholderBox isText width={200} height={16} maxWidth="100%" />
        </Box>
      </Box>
    ))}
  </Box>
);
