import { picture } from "../../samples/pictures.mts";
import type { SampleMini } from "../places.mts";

// Of its offer: the mini names the address itself.
picture("test-mini-offer", "centred", 200, ["skateboard"], "A snowboard");

const mini: SampleMini = {
  handle: "test-mini",
  name: "Test Mini",
  description: "Tries the ways from a mini into the app",
  icon: { hue: 160, object: "dice" },
  isListed: true,
  blocks({ product, store, order }) {
    if (store?.name !== "Basecamp Otterly") return {};
    if (product) {
      const { id, title } = product;
      const greeting = { "tovo.product.variants.render-before": { product: { id, title } } };
      if (product !== store.products.at(-1)) return greeting;
      return {
        ...greeting,
        // Nothing can make a text of this title: the block breaks.
        "tovo.product.policies.render-after": { product: { id, title: { toString: title } } },
        "tovo.product.block.render": {},
      };
    }
    if (!order) return { "tovo.store.block.render": {} };
    return {
      "tovo.order-confirmation-page.order-details.render-after": {},
      "tovo.order-management.order-details.render-after": {},
      "tovo.order-management.visit-reze.render-after": {},
    };
  },
};
export default mini;
