import { Box } from "@/shared/components/box/Box";
import { HStack } from "@/shared/components/layout/Stack";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";

const Line = (props: { width: number; height: number }) => <PlaceholderBox isText {...props} />;

/** Stands for a plan that is loading. */
export const InstallmentDetailsViewPlaceholder = ({ showOrder }: { showOrder: boolean }) => (
  <Box
    flex={1}
    pointerEvents="none"
    backgroundColor="bg-fill"
    paddingHorizontal="screen-margin"
    paddingVertical="space-8"
    testID="installments-placeholder"
  >
    {showOrder && (
      <Box paddingTop="space-32" paddingBottom="space-24" gap="space-8">
        <Line width={100} height={14} />
        <Line width={150} height={14} />
      </Box>
    )}
    <PaymentStatusPlaceholder />
    <Box paddingVertical="space-24">
      <Line width={150} height={16} />
    </Box>
    <Box paddingTop="space-24">
      <PlaceholderBox width={100} height={28} borderRadius="radius-4" />
    </Box>
    <Box paddingVertical="space-16">
      {["a", "b", "c", "d", "e", "f"].map((row) => (
        <TimelineRowPlaceholder key={row} />
      ))}
    </Box>
  </Box>
);

export const PaymentStatusPlaceholder = () => (
  <Box>
    <PlaceholderBox width={60} height={36} borderRadius="radius-4" />
    <PlaceholderBox height={10} borderRadius="radius-4" marginTop="space-16" marginBottom="space-8" />
    <Line width={275} height={14} />
  </Box>
);

const TimelineRowPlaceholder = () => (
  <HStack alignItems="center" paddingTop="space-8" paddingBottom="space-16">
    <PlaceholderBox width={16} height={16} borderRadius="radius-max" marginRight="space-16" />
    <Box flex={1} gap="space-8">
      <Line width={120} height={14} />
      <Line width={180} height={14} />
    </Box>
    <PlaceholderBox width={50} height={14} borderRadius="radius-4" marginBottom="space-24" />
  </HStack>
);
