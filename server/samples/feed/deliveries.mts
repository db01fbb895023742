// The user's parcels, as the home feed shows them above everything else.
import type { User } from "../../sessions.mts";
import { userState } from "../../state.mts";
import { deliveryCard, exactly, shelf, type Typed } from "./parts.mts";

const delivery = (id: string, status: string, deliveryFlags: string[]) =>
  exactly({
    __typename: "Delivery",
    id,
    state: "CURRENT",
    status,
    deliveryFlags,
    deliveryMethodType: "SHIPPING",
  }) as Typed;

/** Guests have ordered nothing yet. */
export const deliveries = userState("deliveries", ({ email }: User) =>
  email
    ? [
        delivery("9001", "OUT_FOR_DELIVERY", ["CAN_BE_MARKED_AS_DELIVERED"]),
        delivery("9002", "DELIVERED", ["CAN_BE_ARCHIVED"]),
      ]
    : [],
);

export const deliveriesSection = (user: User) =>
  shelf(
    "order_tracking_deliveries",
    deliveries(user)
      .filter(({ state }) => state !== "ARCHIVED")
      .map(deliveryCard),
    {
      itemsInView: 1,
      swipeableActions: { leftActions: ["DELIVERY_MARK_AS_DELIVERED"], rightActions: ["DELIVERY_ARCHIVE"] },
    },
  );
