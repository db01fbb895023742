import type { MiniEntryPointLocationEnum } from "@app/schema";
import { CorvaneGID } from "@/navigation/links/globalIds";
import type { EntryPoint, EntryPointOf } from "./context";

export type ProductOffer = EntryPointOf<"MiniProductOfferCardEntryPoint">;

interface Shown {
  entryPoint: EntryPoint;
  location: `${MiniEntryPointLocationEnum}`;
  orderId: string;
  /** The order's id with the commerce platform: the only one that minis can look up. */
  corvaneOrderId: string | null | undefined;
}

/** What an order's page gives the `EntryPointProvider` around an offer. */
export function offerOnOrder({ entryPoint, location, orderId, corvaneOrderId }: Shown) {
  const offer: Partial<ProductOffer> =
    entryPoint.__typename === "MiniProductOfferCardEntryPoint" ? entryPoint : {};
  const { product, variantId } = offer;
  const orderGID = corvaneOrderId ? CorvaneGID.order(corvaneOrderId).URI : undefined;
  return {
    entryPoint,
    location,
    entryPointKey: `${location}-${entryPoint.mini?.handle}-${orderId}-${product?.id ?? ""}`,
    temporaryEntryPointParams: {
      ...(orderGID && { orderId: orderGID, orderGID }),
      ...(product?.id && { productGID: CorvaneGID.product(product.id).URI }),
      ...(product?.reze?.corvaneId && { rezeGID: CorvaneGID.reze(product.reze.corvaneId).URI }),
      ...(variantId && { productVariantGID: CorvaneGID.productVariant(variantId).URI }),
    },
  };
}
