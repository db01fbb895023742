import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";

/** A text on the left and a price on the right. */
const Line = ({ width, height = 16 }: { width: `${number}%`; height?: number }) => (
  <HStack justifyContent="space-between">
    <PlaceholderBox isText width={width} height={height} />
    <PlaceholderBox isText width="18%" height={height} />
  </HStack>
);

/** The receipt while there is none to show yet. */
export const OrderReceiptScreenPlaceholder = () => (
  <VStack
    accessible
    accessibilityLabel={t("OrderManagement.LoadingSkeletonLabel")}
    marginHorizontal="screen-margin"
    gap="space-24"
  >
    <VStack gap="space-8">
      <PlaceholderBox isText width="40%" height={20} />
      <PlaceholderBox isText width="50%" height={16} />
    </VStack>
    <VStack gap="space-12">
      {[0, 1].map((item) => (
        <HStack key={item} gap="space-12">
          <PlaceholderBox width={50} height={50} borderRadius="radius-8" />
          <Box flex={1}>
            <Line width="60%" />
          </Box>
        </HStack>
      ))}
    </VStack>
    <VStack gap="space-12">
      <Line width="24%" />
      <Line width="28%" />
      <Line width="20%" />
    </VStack>
    <Line width="20%" height={22} />
    <PlaceholderBox height={12} />
    <PlaceholderBox isText width="32%" height={22} />
    <Line width="46%" height={22} />
  </VStack>
);
