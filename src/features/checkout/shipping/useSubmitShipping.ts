import { useApolloClient } from "@apollo/client/react";
import type { MailingAddressInput } from "@app/schema";
import type { UserError } from "@/core/lib/userErrors";
import type { WalletProgress } from "@/features/checkout/onboarding/checkoutSteps";
import { useIdempotentAddAddress } from "@/features/pay/addresses/useIdempotentAddAddress";
import { ValidateAddressDocument } from "./shipping.generated";

/**
 * Has the server judge a shipping address, and puts it into the wallet when there is one. Before that the address only
 * has to be good: the wallet is made with the card, and gets both. Rejects without an answer.
 */
export function useSubmitShipping({ status }: WalletProgress) {
  const client = useApolloClient();
  const addAddress = useIdempotentAddAddress();
  return async (address: MailingAddressInput): Promise<readonly UserError[]> => {
    if (status === "pay account created") {
      const { payAddress, userErrors } = await addAddress(address);
      if (!payAddress && !userErrors.length) throw new Error("The address was neither added nor refused");
      return userErrors;
    }
    const { data } = await client.mutate({
      mutation: ValidateAddressDocument,
      variables: { address },
      fetchPolicy: "no-cache",
    });
    if (!data?.payAddressValidate) throw new Error("The address was not judged");
    return data.payAddressValidate.userErrors;
  };
}
