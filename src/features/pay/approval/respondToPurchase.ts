import type { ApolloClient } from "@apollo/client";
import {
  PayAuthenticationRespondDocument,
  type PayAuthenticationRespondMutationVariables,
} from "./approval.generated";

/** Sends the user's answer to a purchase, by the words "confirm" and "deny". Fails unless the server has taken it. */
export async function respondToPurchase(
  client: ApolloClient,
  variables: PayAuthenticationRespondMutationVariables,
) {
  const { data } = await client.mutate({ mutation: PayAuthenticationRespondDocument, variables });
  const refusal = data?.payAuthenticationRespond?.userErrors[0];
  if (!data?.payAuthenticationRespond || refusal) throw new Error(refusal?.message ?? "No answer");
}
