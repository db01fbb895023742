import type { MiniProductVariant } from "@app/minis-platform";
import { CorvaneGID } from "@/navigation/links/globalIds";
import type { MinisProductVariantFragment } from "./records.generated";

export const transformToProductVariant = ({
  id,
  title,
  inDefaultProductList,
  image,
  price,
  compareAtPrice,
}: MinisProductVariantFragment): MiniProductVariant => ({
  id: CorvaneGID.productVariant(id).URI,
  title: title ?? "",
  isFavorited: Boolean(inDefaultProductList),
  image,
  price,
  compareAtPrice,
});
