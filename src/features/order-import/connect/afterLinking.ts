import type { ApolloClient } from "@apollo/client";
import { safeFireAndForget } from "@/core/crash/bugsnag";
import { isSmartOnboarding } from "@/core/onboardingState";
import { openUrl } from "@/navigation/links/openUrl";
import { CurrentUserDocument } from "@/network/session/currentUser.generated";

/** Tells every screen which accounts the user has now. Nobody waits for it. */
export function refetchConnectedAccounts(client: ApolloClient) {
  const asked = client.query({ query: CurrentUserDocument, fetchPolicy: "network-only" });
  // The next start asks again.
  asked.catch(() => undefined);
}

/**
 * Goes where the server sends the user who has just connected a mailbox: an address, or a path of the app. The
 * onboarding goes on by its own steps.
 */
export function openAfterLinking(path: string | null | undefined) {
  if (!path || isSmartOnboarding()) return;
  const url = /^[a-z][a-z\d+.-]*:/i.test(path) ? path : `tovoapp://${path.replace(/^\/+/, "")}`;
  safeFireAndForget(() => openUrl({ url }));
}
