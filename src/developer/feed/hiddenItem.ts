/*
 * Turns a hidden card of one of three kinds into a common shape: a label, a name, an image and the
 * ids that the unhide request takes.
 */
import type { UserHiddenContentQuery } from "./hiddenContent.generated";

type Content = NonNullable<UserHiddenContentQuery["userHiddenContent"]>;
/**
 * Only the `ListSection` member of the union is looked at for its items.
 */
type Items = Extract<Content, { __typename: "ListSection" }>["items"];
export type HiddenNode = NonNullable<NonNullable<Items>["nodes"]>[number];

/** What a row says of a hidden card, and what brings it back. Absent for cards that can't be hidden. */
export function toHiddenItem(node: HiddenNode) {
  switch (node.__typename) {
    case "ProductCard": {
      // A card can come without its product; `&&` then passes the empty value on, and the row is
      // left out as for an unknown kind.
      const { product } = node;
      return (
        product && {
          kind: "Product",
          name: product.title,
          image: product.images?.[0],
          ids: { productIds: [product.id] },
        }
      );
    }
    case "MerchantCard": {
      const { reze } = node;
      return (
        reze && {
          kind: "Store",
          name: reze.name,
          image: reze.visualTheme?.logoImage,
          ids: { rezeIds: [reze.id] },
        }
      );
    }
    case "MiniCard": {
      const { mini } = node;
      return mini && { kind: "Mini", name: mini.name, image: mini.miniIcon, ids: { miniIds: [mini.id] } };
    }
    default:
      return null;
  }
}
