// The user's parcels, as the home feed shows them above everything else.
import { answerPackage, currentPackages } from "../../packages.mts";
import type { User } from "../../sessions.mts";
import { deliveryCard, shelf } from "./parts.mts";

/** Guests have ordered nothing yet. */
export const deliveriesSection = (user: User) =>
  shelf(
    "order_tracking_deliveries",
    (user.email ? currentPackages(user) : []).map((found) => deliveryCard(answerPackage(user, found))),
    {
      itemsInView: 1,
      swipeableActions: { leftActions: ["DELIVERY_MARK_AS_DELIVERED"], rightActions: ["DELIVERY_ARCHIVE"] },
    },
  );
