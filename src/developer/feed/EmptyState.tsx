import { Box } from "@/shared/components/box/Box";
import { Text } from "@/shared/components/text/Text";

export const EmptyState = () => (
  <Box
    testID="empty-state"
    alignItems="center"
    justifyContent="center"
    margin="space-24"
    paddingHorizontal="space-16"
    paddingVertical="space-64"
    style={{ borderRadius: 24 }}
    backgroundColor="bg-fill-secondary"
  >
    <Text variant="bodyTitleSmall" textAlign="center">
      No hidden content
    </Text>
  </Box>
);
