import { specialProducts } from "../../samples/productPages.mts";
import type { SampleMini } from "../places.mts";

const mini: SampleMini = {
  handle: "ilvern",
  name: "Ilvern",
  description: "The sizes of a product",
  icon: { hue: 160, object: "jeans" },
  waysIn: ({ product }) =>
    product && specialProducts[product.id]?.hasLongDescription
      ? [
          {
            __typename: "MiniLinkEntryPoint",
            location: "PRODUCT_PAGE_CONTEXT_MENU",
            actionText: "Find your size",
          },
        ]
      : [],
};
export default mini;
