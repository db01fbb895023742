import { useApolloClient } from "@apollo/client/react";
import { useActions } from "@/core/state/hooks";
import { refetchConnectedAccounts } from "@/features/order-import/connect/afterLinking";
import { GuestUserAccountEmailUpdateDocument } from "@/navigation/links/router/webSignIn.generated";

/** Gives the function that keeps an address with a guest, who has yet to show that it is theirs. */
export function useUpdateGuestUserEmail() {
  const client = useApolloClient();
  return useActions(() => ({
    async updateGuestUserEmail(email: string) {
      const { data } = await client.mutate({
        mutation: GuestUserAccountEmailUpdateDocument,
        variables: { email },
      });
      const { userErrors } = data?.guestUserAccountEmailUpdate ?? {};
      if (!userErrors || userErrors[0])
        throw new Error(userErrors?.[0]?.message ?? "The address wasn't kept");
      refetchConnectedAccounts(client);
    },
  })).send;
}
