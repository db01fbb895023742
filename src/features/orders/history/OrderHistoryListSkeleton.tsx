import { avatarSize } from "@/shared/components/avatar/avatarSizes";
import { Box } from "@/shared/components/box/Box";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";
import { type HistoryMode, OrderHistoryDivider } from "./OrderHistoryItem";

interface Props {
  count: number;
  mode?: HistoryMode;
}

/** Stands for rows on their way. */
export const OrderHistoryListSkeleton = ({ count, mode = "normal" }: Props) => (
  <Box testID="OrderHistoryListSkeleton" flexGrow={1} flexShrink={0}>
    {[...Array(count).keys()].map((row) => (
      <Box key={row}>
        {row > 0 && <OrderHistoryDivider mode={mode} />}
        <VStack gap="space-8">
          <HStack alignItems="center" gap="space-12">
            <PlaceholderBox width={avatarSize.s} height={avatarSize.s} />
            <VStack flex={1} gap="space-4">
              <PlaceholderBox isText width={100} height={18} />
              <PlaceholderBox isText width={100} height={16} />
            </VStack>
            <PlaceholderBox width={32} height={32} />
          </HStack>
          {mode === "normal" && (
            <HStack justifyContent="space-between">
              <PlaceholderBox isText width={80} height={18} />
              <PlaceholderBox isText width={32} height={18} />
            </HStack>
          )}
        </VStack>
      </Box>
    ))}
  </Box>
);
