import type { ApolloClient } from "@apollo/client";
import { bugsnag } from "@/core/crash/bugsnag";
import { inTurn } from "@/core/lib/inTurn";
import { askUntilAnswered } from "@/network/hooks/askUntilAnswered";
import { UserPrivacySettingsQueryDocument, UserPrivacySettingsSetDocument } from "./privacy.generated";

// The server keeps what comes last.
const saveInTurn = inTurn();

/** Lets stores know the user, or not. Answers whether the server has taken it, and never fails. */
export const saveActivitySync = (client: ApolloClient, shoppingActivitySyncEnabled: boolean) =>
  saveInTurn(async () => {
    try {
      const { data } = await client.mutate({
        mutation: UserPrivacySettingsSetDocument,
        variables: { input: { shoppingActivitySyncEnabled } },
      });
      const { userPrivacySettings, userErrors } = data?.userPrivacySettingsSet ?? {};
      if (userErrors?.length) throw new Error(userErrors[0]?.message || "Privacy settings update error");
      if (!userPrivacySettings) return false;
      client.writeQuery({ query: UserPrivacySettingsQueryDocument, data: { userPrivacySettings } });
      return true;
    } catch (error) {
      bugsnag.error(error);
      // Without an answer it may have been taken all the same.
      void refreshPrivacy(client);
      return false;
    }
  });

/** For settings that were perhaps changed elsewhere. */
export const refreshPrivacy = (client: ApolloClient) =>
  askUntilAnswered(() =>
    client.query({ query: UserPrivacySettingsQueryDocument, fetchPolicy: "network-only" }),
  );
