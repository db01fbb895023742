// The user's parcels, as the home feed shows them above everything else.
import { answerOrder } from "../../answerOrder.mts";
import { ordersOf } from "../../orders.mts";
import { answerPackage, currentPackages } from "../../packages.mts";
import type { User } from "../../sessions.mts";
import { deliveryCard, header, type SampleSection, shelf, single } from "./parts.mts";

const swipeableActions = { leftActions: ["DELIVERY_MARK_AS_DELIVERED"], rightActions: ["DELIVERY_ARCHIVE"] };

/** Guests have ordered nothing yet. */
export const deliveriesSection = (user: User) =>
  shelf(
    "order_tracking_deliveries",
    (user.email ? currentPackages(user) : []).map((found) => deliveryCard(answerPackage(user, found))),
    {
      itemsInView: 1,
      swipeableActions,
    },
  );

/** The feed about them has each in a section of its own, the next one large, and then the last orders. */
export function trackedSections(user: User): SampleSection[] {
  if (!user.email) return [];
  const packages = currentPackages(user).map((found, index) =>
    single(`tracked-${found.id}`, [deliveryCard(answerPackage(user, found))], {
      size: index ? "M" : "L",
      swipeableActions,
    }),
  );
  const orders = ordersOf(user)
    .filter(({ isUnlisted, isArchived }) => !isUnlisted && !isArchived)
    .slice(0, 4)
    .map((order, index) =>
      single(`ordered-${order.id}`, [deliveryCard(answerOrder(user, order))], {
        size: index ? "XS" : "M",
        header: index ? undefined : header("Your last orders"),
      }),
    );
  return [...packages, ...orders];
}
