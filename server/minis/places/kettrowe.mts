import { specialProducts } from "../../samples/productPages.mts";
import type { SampleMini } from "../places.mts";

const mini: SampleMini = {
  handle: "kettrowe",
  name: "Kettrowe",
  description: "What others have asked",
  icon: { hue: 46, object: "notebook" },
  waysIn({ product, store, order }) {
    const link = { __typename: "MiniLinkEntryPoint", actionText: "Questions and answers" };
    if (product) {
      return specialProducts[product.id]?.hasLongDescription
        ? [{ ...link, location: "PRODUCT_PAGE_CONTEXT_MENU" }]
        : [];
    }
    return store && !order ? [{ ...link, location: "STORE_PAGE_CONTEXT_MENU" }] : [];
  },
};
export default mini;
