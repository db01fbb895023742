import { returnsMiniOf, validReturnsOfOrder } from "../../returns.mts";
import type { SampleMini } from "../places.mts";

const mini: SampleMini = {
  handle: "mallesk",
  name: "mallesk-mini",
  description: "Returns, by the store's portal",
  icon: { hue: 262, object: "kite" },
  blocks({ user, order, store }) {
    if (!order || !store || returnsMiniOf(store) !== "mallesk") return {};
    const returns = validReturnsOfOrder(user, order).map(({ id, status }) => [id, status]);
    return {
      "tovo.order-management.visit-reze.render-after": {
        reze: {
          integrationMode: { value: "BUTTON" },
          mycorvaneDomain: { host: `${store.handle}.mycorvane.example` },
        },
        order: {
          id: `gid://corvane/Order/${order.corvaneOrderId}`,
          email: order.checkoutEmail ?? user.email,
          returns: { value: JSON.stringify(Object.fromEntries(returns)) },
        },
      },
    };
  },
};
export default mini;
