import { returnsMiniOf, validReturnsOfOrder } from "../../returns.mts";
import type { SampleMini } from "../places.mts";

const mini: SampleMini = {
  handle: "sarnet",
  name: "Sarnet FREE Returns & Exchanges",
  description: "Send it back, or swap it",
  icon: { hue: 204, object: "rocket" },
  blocks({ user, order, store }) {
    if (!order || !store || returnsMiniOf(store) !== "sarnet") return {};
    const returnIds = validReturnsOfOrder(user, order).map(({ id }) => id);
    return {
      "tovo.order-management.visit-reze.render-after": {
        order: {
          // Its page knows the order by these two alone.
          id: `gid://corvane/Order/${order.corvaneOrderId}`,
          email: order.checkoutEmail ?? user.email,
          returns: returnIds.length ? { value: returnIds.join(",") } : null,
        },
      },
    };
  },
};
export default mini;
