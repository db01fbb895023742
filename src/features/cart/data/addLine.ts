import type { ApolloClient } from "@apollo/client";
import { produceEventBusEvent } from "@/core/eventBus";
import { graphQLErrorsOf } from "@/network/errors";
import { timeStats } from "@/observability/metrics";
import { CartError } from "./CartError";
import { CartLineItemAddDocument, type CartLineItemAddMutationVariables } from "./cart.generated";
import { putFirstInCarts } from "./cartList";

const TIMER = "AddToCartProcessTime";

interface Flight {
  variantImageUrl?: string;
  disableAnimation: boolean;
}

/** Puts a line into a cart and tells the app of it, before and after. Rejects with what stopped it. */
export async function addLine(
  client: ApolloClient,
  input: CartLineItemAddMutationVariables["input"],
  flight: Flight,
) {
  timeStats.startRecording(TIMER);
  produceEventBusEvent("adding_to_cart", flight);
  const report = (status: string, reason?: string) =>
    timeStats.reportRecording(TIMER, { cart_add_mutation_returns_entire_cart: true, status, reason });
  try {
    const { data } = await client.mutate({
      mutation: CartLineItemAddDocument,
      variables: { input },
      update(cache, answer) {
        const cart = answer.data?.cartLineItemAdd?.cart;
        if (cart) putFirstInCarts(cache, cart);
      },
    });
    const { cart, userErrors } = data?.cartLineItemAdd ?? {};
    if (userErrors?.[0]) throw new CartError(userErrors[0]);
    if (!cart) throw new Error("null cart no userErrors");
    report("success");
    produceEventBusEvent("added_to_cart", flight);
    return cart;
  } catch (error) {
    if (error instanceof CartError) report(error.isExpected ? "expected_failure" : "failure", error.code);
    else report("failure", graphQLErrorsOf(error)[0]?.message ?? String((error as Error)?.message));
    throw error;
  }
}
