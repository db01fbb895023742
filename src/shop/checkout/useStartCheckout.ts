import { useApolloClient } from "@apollo/client/react";
import type { CheckoutLineItemInput } from "@app/schema";
import { InteractionType } from "@/analytics/vocabulary";
import { PageType } from "@/core/currentPage/pageType";
import { useActions } from "@/core/state/hooks";
import type { Cart } from "@/features/cart/data/cart";
import { CheckoutError } from "./CheckoutError";
import type {
  CheckoutAnswerFragment,
  CheckoutMethodFragment,
  CreatedCheckoutFragment,
} from "./checkout.generated";
import { CheckoutWithCartCreateDocument, CheckoutWithLineItemsCreateDocument } from "./checkout.generated";
import { type CheckoutHandOff, useNavigateToCheckout } from "./useNavigateToCheckout";

/** The stores whose checkout is being made, from the press to the open screen: a second one could be paid as well. */
const underWay = new Set<string>();

export const isCheckoutUnderWay = (rezeId: string) => underWay.has(rezeId);

type HandOff = Omit<CheckoutHandOff, "cartType" | "checkout" | "checkoutMethod" | "flow"> & {
  /** What is known of the store's way to sell, for a server that doesn't say it with the checkout. */
  method?: CheckoutMethodFragment | null;
  /** The checkout is made, and about to open. */
  onCreated?: (checkout: CreatedCheckoutFragment, method: CheckoutMethodFragment | undefined) => void;
};

interface LineItemsRequest extends HandOff {
  lineItems: CheckoutLineItemInput[];
  discountCodes?: string[];
}

/**
 * The only way into a checkout: the server makes one, and it opens. One at a time for each store; what comes meanwhile
 * does nothing and answers nothing. Rejects with a `CheckoutError` or with what else stopped it.
 */
export function useStartCheckout() {
  const client = useApolloClient();
  const { navigateToCheckout } = useNavigateToCheckout();

  const { send } = useActions(() => ({
    async once(
      { method: knownMethod, onCreated, ...handOff }: HandOff,
      create: () => Promise<CheckoutAnswerFragment | null | undefined>,
      cartType?: string | null,
    ) {
      const { rezeId } = handOff;
      if (isCheckoutUnderWay(rezeId)) return undefined;
      underWay.add(rezeId);
      try {
        const { checkout, method: ownMethod, userErrors } = (await create()) ?? {};
        if (userErrors?.[0]) throw new CheckoutError(userErrors[0]);
        if (!checkout) throw new Error("The server made no checkout");
        const method = ownMethod ?? knownMethod ?? undefined;
        onCreated?.(checkout, method);
        await navigateToCheckout({
          ...handOff,
          checkout,
          flow: method?.flow,
          checkoutMethod: method?.name,
          cartType,
        });
        return checkout;
      } finally {
        underWay.delete(rezeId);
      }
    },

    startWithCart: ({ reze, cartType }: Cart, referrer: string) =>
      send.once(
        {
          rezeId: reze.id,
          rezeName: reze.name,
          corvaneId: reze.corvaneId,
          referrer,
          context: PageType.CartList,
        },
        async () => {
          const { data } = await client.mutate({
            mutation: CheckoutWithCartCreateDocument,
            variables: { rezeId: reze.id },
          });
          return data?.checkoutWithCartCreate;
        },
        cartType,
      ),

    startWithLineItems: ({ lineItems, discountCodes, ...handOff }: LineItemsRequest) =>
      send.once(handOff, async () => {
        const { data } = await client.mutate({
          mutation: CheckoutWithLineItemsCreateDocument,
          variables: { rezeId: handOff.rezeId, lineItems, discountCodes },
        });
        return data?.checkoutWithLineItemsCreate;
      }),
  }));
  return { startWithCart: send.startWithCart, startWithLineItems: send.startWithLineItems };
}

/** What leads from a cart to its checkout. */
export const cartReferrers = {
  cart: InteractionType.ContinueToCheckoutButtonClicked,
  feed: "abandoned_cart_continue_to_checkout",
  snackBar: InteractionType.GoToCheckoutSnackBarPressed,
  upsell: InteractionType.AddToCartUpsellNavigateToCheckout,
} as const;
export type CartReferrer = (typeof cartReferrers)[keyof typeof cartReferrers];
