import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import { ElevatedBox } from "@/shared/components/box/ElevatedBox";
import { cardLook } from "@/shop/orders/cardLook";
import { formatOrderStatus } from "@/shop/orders/status/orderStatus";
import { CompactOrderCard } from "./CompactOrderCard";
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
