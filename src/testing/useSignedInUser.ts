import { useApolloClient } from "@apollo/client/react";
import { useEffect } from "react";
import { beginSession, endSession } from "@/network/session/authentication";
import { CurrentUserDocument, type CurrentUserQuery } from "@/network/session/currentUser.generated";

/** While the component is drawn, a user with that kind of account is signed in; without one it is a guest. */
export function useSignedInUser(account?: "BasicAccount" | "UnverifiedAccount") {
  const client = useApolloClient();
  useEffect(() => {
    const identity = {
      currentUser: { id: "1", publicId: null, tovoAccountUuid: null, email: null, displayName: null },
      accounts: account ? [{ __typename: account, id: "7", primary: true, email: null }] : [],
    };
    client.writeQuery({ query: CurrentUserDocument, data: identity as unknown as CurrentUserQuery });
    beginSession(client, "1");
    return endSession;
  }, [client, account]);
}
