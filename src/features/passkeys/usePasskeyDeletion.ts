import { useApolloClient } from "@apollo/client/react";
import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import type { PageType } from "@/core/currentPage/pageType";
import { WEB_SITES } from "@/core/endpoints";
import { useActions } from "@/core/state/hooks";
import { getHostname } from "@/core/url";
import { makeChange } from "@/network/changes/makeChange";
import { credentialManager } from "@/platform/passkeys";
import { accepted } from "./accepted";
import { PasskeysDocument, WebauthnCredentialDeleteDocument } from "./passkeys.generated";

/** What passkeys sign in to. */
const SITE = getHostname(WEB_SITES.app);

/** `deletePasskey` fails when the server still knows the passkey. */
export function usePasskeyDeletion({ pageType }: { pageType: PageType }) {
  const client = useApolloClient();
  const { reportEvent } = useQuillet();
  return useActions(() => ({
    async deletePasskey(credentialExternalId: string) {
      const answer = await makeChange(client, {
        async send() {
          const { data } = await client.mutate({
            mutation: WebauthnCredentialDeleteDocument,
            variables: { credentialExternalId },
          });
          return data?.webauthnCredentialDelete;
        },
        question: { query: PasskeysDocument, variables: {} },
        find: ({ webauthnCredentials: left }) =>
          left.some(({ externalId }) => externalId === credentialExternalId) ? undefined : { userErrors: [] },
      });
      accepted(answer, "Error deleting passkey");
      client.cache.modify({
        fields: {
          webauthnCredentials: (known, { readField }) =>
            known.filter((passkey: never) => readField("externalId", passkey) !== credentialExternalId),
        },
      });

      if (!credentialManager?.deleteCredential) return;
      const report = (interactionType: InteractionType) =>
        reportEvent({
          type: "interaction",
          interactionType,
          interactionValue: credentialExternalId,
          pageType,
        });
      try {
        await credentialManager.deleteCredential(credentialExternalId, { rpId: SITE });
        report(InteractionType.PasskeyDeleteReportManager);
      } catch {
        // The phone goes on offering a passkey that nobody takes any more; its owner can delete it there.
        report(InteractionType.PasskeyDeleteReportManagerError);
      }
    },
  })).send;
}
