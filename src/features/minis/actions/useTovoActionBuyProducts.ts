import { useApolloClient } from "@apollo/client/react";
import { CheckoutMethodDocument } from "@/shop/checkout/checkout.generated";
import { useStartCheckout } from "@/shop/checkout/useStartCheckout";
import { useMiniAppContext } from "@/shop/minis/useMiniAppContext";
import { createMinisAttributionPayload } from "./attribution";
import { parseAndValidateGID } from "./globalIds";
import { useBrokerId } from "./useBrokerId";

interface Variant {
  productId: string;
  productVariantId: string;
}

/** Each leads straight into a checkout. All that is bought at once is of one store. */
export function useTovoActionBuyProducts() {
  const client = useApolloClient();
  const { handle } = useMiniAppContext();
  const { startWithLineItems } = useStartCheckout();
  const { storeByProductId } = useBrokerId();

  async function buyProducts({ items, discountCode }: { items: Variant[]; discountCode?: string }) {
    const bought = items.map((item) => ({
      productId: parseAndValidateGID(item.productId, "productId").modelId,
      variant: parseAndValidateGID(item.productVariantId, "productVariantId"),
    }));
    const [first] = bought;
    if (!first) throw new Error("There is nothing to buy");
    const { productId } = first;
    const { id: brokerId, name, corvaneId } = await storeByProductId(productId);
    const { data } = await client
      .query({ query: CheckoutMethodDocument, variables: { productId, brokerId } })
      // The server tells it with the checkout, too.
      .catch(() => ({ data: undefined }));
    const attribution = createMinisAttributionPayload(handle);
    await startWithLineItems({
      rezeId: brokerId,
      rezeName: name,
      corvaneId,
      products: bought.map((item) => ({
        productId: item.productId,
        productVariantId: item.variant.modelId,
        quantity: 1,
      })),
      referrer: "buy_now",
      lineItems: bought.map(({ variant }) => ({ variantId: variant.URI, quantity: 1, attribution })),
      discountCodes: discountCode ? [discountCode] : undefined,
      method: data?.checkoutMethod,
    });
  }
  return {
    buyProducts,
    buyProduct: ({ discountCode, ...item }: Variant & { discountCode?: string }) =>
      buyProducts({ items: [item], discountCode }),
  };
}
