import { useApolloClient } from "@apollo/client/react";
import type { SignInMediumTypeEnum } from "@app/schema";
import { useCallback } from "react";
import { authStorage } from "@/network/tokens/authStorage";
import { SignInAsGuestDocument } from "./signInAsGuest.generated";

/** Gives the function that starts a session for somebody who has no account. */
export function useGuestSignIn() {
  const client = useApolloClient();
  return useCallback(
    async (medium: SignInMediumTypeEnum) => {
      const { data } = await client.mutate({ mutation: SignInAsGuestDocument, variables: { medium } });
      const { userErrors: [refusal] = [], authPayload } = data?.signInAsGuest ?? {};
      if (refusal) throw new Error(`Failed to sign in as guest: ${refusal.message}`);
      if (!authPayload) throw new Error("SignInAsGuest completed successfully but without tokens");
      const { accessToken, refreshToken, expiresIn } = authPayload;
      await authStorage.storeAuthTokens(accessToken, refreshToken, expiresIn);
    },
    [client],
  );
}
