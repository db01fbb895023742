import { PageType } from "@/core/currentPage/pageType";
import { useLinkGmailOnDelivery } from "@/features/deliveries/mailbox-offer/useLinkGmailOnDelivery";
import { RatingContainer } from "@/features/orders/rating/RatingContainer";
import type { ShownDeliveryFragment } from "./delivery.generated";

interface Props {
  delivery: ShownDeliveryFragment;
  isConfettiAbsentOrFinished: boolean;
}

/** What the user is asked when a package has come: for the mail that knows of the next ones, or to rate the app. */
export function DeliveryScreenRating({ delivery, isConfettiAbsentOrFinished }: Props) {
  const { deliveredAt, order } = delivery;
  const { didShow } = useLinkGmailOnDelivery({
    deliveredAt,
    isCelebrating: !isConfettiAbsentOrFinished,
  });
  if (didShow === undefined) return null;
  return (
    <RatingContainer
      page={PageType.Delivery}
      enabled={!!deliveredAt && isConfettiAbsentOrFinished && !didShow}
      rezeName={order?.reze?.name}
      ready
    />
  );
}
