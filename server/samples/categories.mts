// The categories that the sample stores sell in, as the search shows them.
import { kinds } from "./kinds.mts";
import { picture } from "./pictures.mts";

export const categories = Object.entries(kinds).map(([name, [first]], index) => ({
  __typename: "ProductCategory",
  categoryGid: `gid://corvane/ProductCategory/${encodeURIComponent(name)}`,
  name,
  /** The object alone, for tiles of any colour. */
  icon: `${picture(`category-${index + 1}`, "logo", 0, first ? [first.object] : [], name).url}?format=png`,
}));
