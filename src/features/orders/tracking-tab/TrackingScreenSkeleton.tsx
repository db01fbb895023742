import { Fragment } from "react";
import { Box, type BoxProps } from "@/shared/components/box/Box";
import { ElevatedBox } from "@/shared/components/box/ElevatedBox";
import { Divider } from "@/shared/components/layout/Divider";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";
import { cardLook } from "@/shop/orders/cardLook";

const FIVE = [0, 1, 2, 3, 4];
const random = (from: number, to: number) => from + Math.floor(Math.random() * (to - from + 1));

/** While the tracking feed loads. */
export const TrackingScreenSkeleton = () => (
  <VStack gap="space-12" paddingHorizontal="screen-margin">
    <Card>
      <HStack justifyContent="space-between" alignItems="center">
        <PlaceholderBox isText width={140} height={20} />
        <PlaceholderBox width={56} height={28} borderRadius="radius-max" />
      </HStack>
      {FIVE.map((row) => (
        <Fragment key={`order-tracking-condensed-view-skeleton-${row}`}>
          <OrderTrackingCondensedViewSkeleton />
          <Divider variant="list_divider" />
        </Fragment>
      ))}
      <Box height={26} />
    </Card>
    {FIVE.map((card) => (
      <ActiveDeliverySkeleton key={card} />
    ))}
  </VStack>
);

const Card = ({ children }: Pick<BoxProps, "children">) => (
  <ElevatedBox {...cardLook}>
    <VStack gap="space-12" padding="space-16">
      {children}
    </VStack>
  </ElevatedBox>
);

export const OrderTrackingCondensedViewSkeleton = () => (
  <HStack gap="space-12" alignItems="center">
    <PlaceholderBox width={40} height={40} borderRadius="radius-max" />
    <VStack flex={1} gap="space-4">
      <PlaceholderBox isText width={random(80, 180)} height={16} />
      <PlaceholderBox isText width={115} height={14} />
    </VStack>
    {FIVE.slice(0, random(1, 3)).map((thumbnail) => (
      <PlaceholderBox key={thumbnail} width={32} height={32} borderRadius="radius-8" />
    ))}
  </HStack>
);

export const ActiveDeliverySkeleton = () => (
  <Card>
    <OrderTrackingCondensedViewSkeleton />
    <PlaceholderBox isText width={random(120, 200)} height={20} />
    <PlaceholderBox height={8} borderRadius="radius-max" />
    <PlaceholderBox isText width={90} height={14} />
  </Card>
);
