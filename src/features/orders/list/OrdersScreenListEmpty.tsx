import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import { useQuillet } from "@/analytics/useQuillet";
import { OrdersTrackingInteractionType } from "@/analytics/vocabulary";
import { EmptyOrders, type EmptyOrdersProps } from "./EmptyOrders";
import { OrdersSignInCard } from "./OrdersSignInCard";
import { reportOrdersTrackingEvent } from "./reportOrdersTrackingEvent";

interface Props extends Omit<EmptyOrdersProps, "hasExternalOrderSource" | "children"> {
  isLoggedInUser: boolean;
  hasExternalOrderSourceAccount: boolean;
}

export function OrdersScreenListEmpty({ isLoggedInUser, hasExternalOrderSourceAccount, ...actions }: Props) {
  const { reportEvent } = useQuillet();
  return (
    <TrackingPixel
      id="orders-screen-list-empty"
      style={{ flexGrow: 1 }}
      onImpression={() =>
        reportOrdersTrackingEvent(OrdersTrackingInteractionType.OrdersListEmptyStateImpression, reportEvent)
      }
    >
      <EmptyOrders hasExternalOrderSource={hasExternalOrderSourceAccount} {...actions}>
        {!isLoggedInUser && (
          <OrdersSignInCard
            interactionType={OrdersTrackingInteractionType.OrdersListEmptyStateSignIn}
            ctaProps={{ testID: "orders-list-with-items-guest-user-sign-in-button" }}
          />
        )}
      </EmptyOrders>
    </TrackingPixel>
  );
}
