import { useApolloClient } from "@apollo/client/react";
import type { MiniAttribution } from "@app/minis-platform";
import { useToast } from "@/shared/components/toast/useToast";
import { useCarts } from "@/shop/cart/carts";
import { useMiniAppContext } from "@/shop/minis/useMiniAppContext";
import { MinisVariantImageDocument } from "./actions.generated";
import { createMinisAttributionPayload } from "./attribution";
import { parseAndValidateGID } from "./globalIds";
import { useBrokerId } from "./useBrokerId";

interface Line {
  productId: string;
  productVariantId: string;
  quantity?: number;
  discountCodes?: string[];
  attribution?: MiniAttribution;
  variantImageUrl?: string;
}

/** Of the picture that flies into the cart. */
const IMAGE_WIDTH = 500;

export function useTovoActionAddToCart() {
  const client = useApolloClient();
  const { handle } = useMiniAppContext();
  const { addToCartWithCartResponse } = useCarts();
  const { brokerIdByProductId } = useBrokerId();
  const { showInfo } = useToast();

  /** Without an answer the line comes into the cart all the same. */
  async function findImage(brokerId: string, variantId: string) {
    const variables = { brokerId, variantId, imageWidth: IMAGE_WIDTH };
    const { data } = await client
      .query({ query: MinisVariantImageDocument, variables })
      .catch(() => ({ data: undefined }));
    return data?.storefrontProductVariant?.variantImage?.image?.url;
  }

  return async ({
    productId,
    productVariantId,
    quantity,
    discountCodes,
    attribution,
    variantImageUrl,
  }: Line) => {
    const variantId = parseAndValidateGID(productVariantId, "productVariantId").URI;
    const brokerId = await brokerIdByProductId(parseAndValidateGID(productId, "productId").modelId);
    const cart = await addToCartWithCartResponse({
      brokerId,
      variantId,
      quantity,
      discountCodes,
      attribution: createMinisAttributionPayload(handle, attribution),
      variantImageUrl: variantImageUrl ?? (await findImage(brokerId, variantId)),
    });
    // The mini counts on its price: a code that wasn't taken would go unnoticed until the payment.
    if (cart?.warnings.length) showInfo(cart.warnings.join("\n"));
  };
}
