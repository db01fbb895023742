import type { ApolloClient } from "@apollo/client";
import { ShoppingEventsHandleDocument } from "./shoppingEvents.generated";

/** For links: the handle of the event that runs now. */
export async function getActiveShoppingEvent({ apolloClient }: { apolloClient: ApolloClient }) {
  try {
    const { data } = await apolloClient.query({
      query: ShoppingEventsHandleDocument,
      fetchPolicy: "network-only",
    });
    return data?.shoppingEvents[0]?.handle;
  } catch {
    // Then there is no event for the user either.
    return null;
  }
}
