import { execId } from "../service/api";
import type { OfferedProduct } from "../store/StoreProvider";

/** Those that the offer is for, as far as they aren't sold out. `numbers` are those in their ids. */
export const allowedVariants = (
  product: OfferedProduct | null,
  numbers: readonly number[] | null | undefined,
) =>
  product?.variants.edges
    .map(({ node }) => node)
    .filter(({ id, availableForSale }) => {
      const number = execId(id);
      return availableForSale && number !== "" && numbers?.includes(Number(number));
    }) ?? [];
