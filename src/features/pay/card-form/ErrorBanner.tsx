import { Box } from "@/shared/components/box/Box";
import { useFormErrorView } from "@/shared/components/forms/FormErrors";
import { Icon } from "@/shared/components/icons/Icon";
import { Text } from "@/shared/components/text/Text";

/** What is wrong with a form as a whole. */
export const ErrorBanner = ({ message }: { message: string }) => (
  <Box
    ref={useFormErrorView()}
    testID="errorMessageBanner"
    flexDirection="row"
    alignItems="center"
    gap="space-8"
    padding="space-12"
    borderRadius="radius-12"
    backgroundColor="bg-fill-critical-secondary"
  >
    <Icon name="exclamation-circle" size="m" color="text-caution" />
    <Text variant="bodyTitleSmall" color="text-caution" flex={1} accessibilityLiveRegion="polite">
      {message}
    </Text>
  </Box>
);
