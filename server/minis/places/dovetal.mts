import { hasArrived, packagesOfOrder } from "../../packages.mts";
import { returnsMiniOf, validReturnsOfOrder } from "../../returns.mts";
import type { SampleMini } from "../places.mts";

const mini: SampleMini = {
  handle: "dovetal",
  name: "Dovetal Tovo Minis",
  description: "The store's returns portal",
  icon: { hue: 24, object: "dove" },
  blocks({ user, order, store }) {
    if (!order || !store || returnsMiniOf(store) !== "dovetal") return {};
    const settings = {
      isExtensionEnabled: true,
      companyIdentifier: store.corvaneId,
      subscriptionStatus: "active",
    };
    const isReturnCreated = validReturnsOfOrder(user, order).length > 0;
    return {
      "tovo.order-management.visit-reze.render-after": {
        reze: { metafield: { value: JSON.stringify(settings) } },
        order: {
          id: `gid://corvane/Order/${order.corvaneOrderId}`,
          email: order.checkoutEmail ?? user.email,
          metafield: { value: JSON.stringify({ isReturnCreated }) },
          fulfillments: {
            nodes: packagesOfOrder(user, order).map((found) => ({
              status: hasArrived(found) ? "SUCCESS" : "PENDING",
            })),
          },
        },
      },
    };
  },
};
export default mini;
