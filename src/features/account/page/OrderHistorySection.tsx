import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useRef } from "react";
import { keyOfNode } from "@/features/orders/data/useOrdersPages";
import { OrderHistoryRow } from "@/features/orders/history/OrderHistoryItem";
import { OrderHistoryListSkeleton } from "@/features/orders/history/OrderHistoryListSkeleton";
import { useOrderHistory } from "@/features/orders/history/useOrderHistory";
import { Box } from "@/shared/components/box/Box";
import { VStack } from "@/shared/components/layout/Stack";
import { OrderHistoryTitle } from "./OrderHistoryTitle";
import { SectionNotLoaded } from "./SectionNotLoaded";

const SHOWN = 3;

/** The last orders, and the way to all others. Nothing for who has none. */
export function OrderHistorySection() {
  // The same list as the history's own: the cache keeps only one, and a shorter one would cut that.
  const { nodes, isLoading, hasFailed, query } = useOrderHistory();
  const { refetch } = query;
  const wasLeft = useRef(false);
  useFocusEffect(
    useCallback(() => {
      // The user may have ordered meanwhile. What stands there stays when that can't be learned.
      if (wasLeft.current) refetch().catch(() => undefined);
      wasLeft.current = true;
    }, [refetch]),
  );

  if (isLoading.value) return <OrderHistorySection.Skeleton />;
  const orders = nodes.value.slice(0, SHOWN);
  if (!orders.length && !hasFailed.value) return null;
  return (
    <VStack gap="space-16">
      <OrderHistoryTitle navigatable={orders.length > 0} />
      {hasFailed.value ? (
        <SectionNotLoaded refetch={refetch} />
      ) : (
        <Box>
          {orders.map((order, index) => (
            <OrderHistoryRow key={keyOfNode(order)} item={order} index={index} mode="compact" />
          ))}
        </Box>
      )}
    </VStack>
  );
}

OrderHistorySection.Skeleton = () => (
  <VStack gap="space-16">
    <OrderHistoryTitle navigatable={false} />
    <OrderHistoryListSkeleton count={SHOWN} mode="compact" />
  </VStack>
);
