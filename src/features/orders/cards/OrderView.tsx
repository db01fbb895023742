import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import { VStack } from "@/shared/components/layout/Stack";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { OrderTrackingCondensedView } from "./OrderTrackingCondensedView";
import { type OrderInFeed, useOrderInFeed } from "./useOrderInFeed";

/** An order as a small row. */
export function OrderView(props: OrderInFeed) {
  const { heading, images, pixel, open } = useOrderInFeed(props);
  const { reze } = props.order;
  return (
    <TrackingPixel {...pixel}>
      <Touchable isListItem accessibilityRole="button" onPress={open}>
        <VStack gap="space-8">
          <OrderTrackingCondensedView
            title={reze?.name ?? ""}
            caption={heading}
            reze={reze}
            images={images}
          />
        </VStack>
      </Touchable>
    </TrackingPixel>
  );
}
