import { Box } from "@/shared/components/box/Box";
import { Text } from "@/shared/components/text/Text";

export const RedErrorBanner = ({ text }: { text: string }) => (
  <Box backgroundColor="bg-fill-critical-secondary" borderRadius="radius-8" padding="space-16">
    <Text variant="caption" color="text-critical" textAlign="center" accessibilityLiveRegion="polite">
      {text}
    </Text>
  </Box>
);
