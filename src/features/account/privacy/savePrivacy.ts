import type { ApolloClient, DocumentNode } from "@apollo/client";
import { ShoppingActivitySync } from "@app/schema";
import { bugsnag } from "@/core/crash/bugsnag";
import { inTurn } from "@/core/lib/inTurn";
import { makeChange } from "@/network/changes/makeChange";
import { askUntilAnswered } from "@/network/hooks/askUntilAnswered";
import {
  UserPrivacySettingsQueryDocument,
  UserPrivacySettingsSetDocument,
  type UserPrivacySettingsSetMutation,
} from "./privacy.generated";

type Payload = UserPrivacySettingsSetMutation["userPrivacySettingsSet"] | undefined;

// The server keeps what comes last.
const saveInTurn = inTurn();

/** Lets stores know the user, or not. Answers whether the server has taken it, and never fails. */
export const saveActivitySync = (client: ApolloClient, shoppingActivitySyncEnabled: boolean) =>
  saveInTurn(async () => {
    try {
      const payload = await makeChange(client, {
        async send(): Promise<Payload> {
          const variables = { input: { shoppingActivitySyncEnabled } };
          const { data } = await client.mutate({ mutation: UserPrivacySettingsSetDocument, variables });
          return data?.userPrivacySettingsSet;
        },
        question: { query: UserPrivacySettingsQueryDocument, variables: {} },
        find({ userPrivacySettings }) {
          const isEnabled = userPrivacySettings?.shoppingActivitySync === ShoppingActivitySync.ENABLED;
          return isEnabled === shoppingActivitySyncEnabled
            ? { userPrivacySettings, userErrors: [] }
            : undefined;
        },
      });
      const { userPrivacySettings, userErrors } = payload ?? {};
      if (userErrors?.length) throw new Error(userErrors[0]?.message || "Privacy settings update error");
      if (!userPrivacySettings) return false;
      client.writeQuery({ query: UserPrivacySettingsQueryDocument, data: { userPrivacySettings } });
      return true;
    } catch (error) {
      bugsnag.error(error);
      return false;
    }
  });

/** Asks for what was perhaps changed elsewhere, or didn't come, until there is an answer. */
export const refreshConsent = (
  client: ApolloClient,
  query: DocumentNode = UserPrivacySettingsQueryDocument,
) => askUntilAnswered(() => client.query({ query, fetchPolicy: "network-only" }));
