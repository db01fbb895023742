import { languageLink } from "@/network/links/languageLink";
import { useApolloClientTovoActionsImplementation } from "../actions/tokenActions";

const middlewares = [languageLink];

/** What the clients of all minis have in common. */
export function useMinisSession() {
  const { refreshAccessToken, signOut } = useApolloClientTovoActionsImplementation();
  return { onRefreshAccessToken: refreshAccessToken, onSignOut: signOut, middlewares };
}
