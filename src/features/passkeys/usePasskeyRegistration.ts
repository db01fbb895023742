import type { ApolloClient } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { WebauthnRegistrationInitiateUserErrorErrorCode as Refusal } from "@app/schema";
import type { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { hasErrorCode, type UserError } from "@/core/lib/userErrors";
import { useActions } from "@/core/state/hooks";
import { makeChange } from "@/network/changes/makeChange";
import { credentialManager } from "@/platform/passkeys";
import { PasskeyError, PasskeyErrorCode } from "@/platform/passkeys/errors";
import { useToast } from "@/shared/components/toast/useToast";
import { accepted } from "./accepted";
import {
  PasskeysDocument,
  WebauthnRegistrationCompleteDocument,
  WebauthnRegistrationInitiateDocument,
} from "./passkeys.generated";
import { reportFailure } from "./reportFailure";

/** `registerPasskey` tells the user how it went, and fails unless there is a new passkey. */
export function usePasskeyRegistration({ pageType }: { pageType: PageType }) {
  const client = useApolloClient();
  const { showFeedback, showErrorWithNetworkCheck } = useToast();
  return useActions(() => ({
    async registerPasskey() {
      try {
        await register(client);
      } catch (error) {
        if (reportFailure(error, pageType)) showErrorWithNetworkCheck(explain(error));
        throw error;
      }
      showFeedback(t("Passkeys.Registration.Added"));
    },
  })).send;
}

async function register(client: ApolloClient) {
  const initiated = await client.mutate({ mutation: WebauthnRegistrationInitiateDocument });
  const { options } = accepted(initiated.data?.webauthnRegistrationInitiate, "Error initiating a passkey");
  const credential = await credentialManager?.create(options);
  const { id } = Object(credential) as { id?: string };
  const answer = await makeChange(client, {
    async send() {
      const { data } = await client.mutate({
        mutation: WebauthnRegistrationCompleteDocument,
        variables: { credential },
      });
      return data?.webauthnRegistrationComplete;
    },
    question: { query: PasskeysDocument, variables: {} },
    // It has joined the list with this answer.
    find: ({ webauthnCredentials }) =>
      webauthnCredentials.some(({ externalId }) => externalId === id)
        ? { webauthnCredential: null, userErrors: [] }
        : undefined,
  });
  const { webauthnCredential } = accepted(answer, "Error registering a passkey");
  if (!webauthnCredential) return;
  client.cache.modify({
    fields: {
      webauthnCredentials: (known, { toReference }) => [...known, toReference(webauthnCredential)],
    },
  });
}

/** Nothing for failures that the user can do nothing about. */
function explain(error: unknown) {
  if (!(error instanceof PasskeyError)) return;
  if (error.code === PasskeyErrorCode.AlreadyRegistered) return t("Passkeys.Registration.AlreadyRegistered");
  const refusals = error.userInfo?.errors as UserError[] | undefined;
  if (hasErrorCode(refusals, Refusal.MAX_ALLOWED_REACHED)) return t("Passkeys.Registration.TooMany");
  if (hasErrorCode(refusals, Refusal.DEVICE_NOT_ELIGIBLE)) return t("Passkeys.Registration.NotEligible");
}
