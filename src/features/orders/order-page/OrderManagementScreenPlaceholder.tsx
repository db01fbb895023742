import { t } from "@/core/i18n/translator";
import { avatarSize } from "@/shared/components/avatar/avatarSizes";
import { Box } from "@/shared/components/box/Box";
import { HStack } from "@/shared/components/layout/Stack";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";

const Line = ({ width, height = 12 }: { width: `${number}%`; height?: number }) => (
  <PlaceholderBox isText width={width} height={height} />
);

interface Props {
  /** The order's header stands already. */
  isBelowHeader?: boolean;
}

/** The order page while it has nothing to show yet. */
export const OrderManagementScreenPlaceholder = ({ isBelowHeader = false }: Props) => (
  <Box
    marginHorizontal="screen-margin"
    accessible
    accessibilityLabel={t("OrderManagement.LoadingSkeletonLabel")}
  >
    {!isBelowHeader && (
      <HStack alignItems="center" gap="space-24">
        <Box flex={1} gap="space-8">
          <Line width="70%" height={24} />
          <Line width="85%" />
        </Box>
        <PlaceholderBox width={avatarSize.l} height={avatarSize.l} borderRadius="radius-max" />
      </HStack>
    )}
    <PlaceholderBox height={1} marginVertical="space-16" />
    <HStack alignItems="center" gap="space-16" marginBottom="space-32">
      <PlaceholderBox width={88} height={88} borderRadius="radius-8" />
      <Box flex={1} gap="space-8">
        <Line width="70%" />
        <Line width="90%" />
        <Line width="50%" />
      </Box>
    </HStack>
    <Line width="70%" />
    <PlaceholderBox height={1} marginVertical="space-24" />
    <Line width="70%" />
    <PlaceholderBox height={44} marginTop="space-32" borderRadius="radius-16" />
    <PlaceholderBox height={380} marginTop="space-32" borderRadius="radius-12" />
  </Box>
);
