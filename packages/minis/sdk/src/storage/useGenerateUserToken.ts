import { useConst } from "@/core/state/hooks";
import { generateTokenDocument } from "../api/generateToken.generated";
import { useMinisClient } from "../api/useMinisQuery";

/** A short-lived token that proves to the mini's own server who the user is. */
export function useGenerateUserToken() {
  const client = useMinisClient();
  return useConst(() => ({
    async generateToken() {
      const { data } = await client.mutate({ mutation: generateTokenDocument });
      const { token, expiresAt, userState } = data?.userTokenGenerate ?? {};
      if (!token || !expiresAt || !userState) throw new Error("Failed to generate token");
      return { token, expiresAt, userState };
    },
  }));
}
