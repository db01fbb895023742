import type { ApolloClient } from "@apollo/client";

/** Answers a sign-in that the user has confirmed on its notification, which started the app. */
// TODO(notifications)
export const handleInitialAuthenticationResponse = async (_client: ApolloClient) => undefined;
