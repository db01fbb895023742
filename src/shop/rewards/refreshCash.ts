import type { ApolloClient } from "@apollo/client";
import type { MoneyV2 } from "@/core/money";

/** Shows the balance that an answer brought at once, and asks for what else has changed. */
// TODO(rewards)
export const refreshCash = async (_client: ApolloClient, _balance?: MoneyV2) => undefined;
