import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import { formatOrderStatus } from "@/features/orders/status/orderStatus";
import { ElevatedBox } from "@/shared/components/box/ElevatedBox";
import { CompactOrderCard } from "./CompactOrderCard";
import { cardLook } from "./cardLook";
import { type OrderInFeed, useOrderInFeed } from "./useOrderInFeed";

/** An order that no package stands for yet. */
export function OrderCard(props: OrderInFeed) {
  const { images, pixel, open } = useOrderInFeed(props);
  const { order } = props;
  return (
    <TrackingPixel {...pixel}>
      <ElevatedBox {...cardLook} padding="card-padding">
        <CompactOrderCard
          order={order}
          images={images}
          statusLabel={formatOrderStatus(order.displayStatus)}
          onPress={open}
        />
      </ElevatedBox>
    </TrackingPixel>
  );
}
