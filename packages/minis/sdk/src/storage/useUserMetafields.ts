import type { UserError } from "@/core/lib/userErrors";
import { useConst } from "@/core/state/hooks";
import { formatError } from "../api/errors";
import { useMinisClient } from "../api/useMinisQuery";
import {
  DeleteUserMetafieldDocument,
  SetUserMetafieldDocument,
  UserMetafieldsDocument,
} from "./userMetafields.generated";

/** Small values that the server keeps with the user's account. */
export function useUserMetafields() {
  const client = useMinisClient();
  return useConst(() => ({
    /** Asks the server each time. Null if the user has no such value. */
    async getUserMetafield(key: string) {
      const { data } = await client.query({ query: UserMetafieldsDocument, fetchPolicy: "network-only" });
      const found = data?.userMetafields.find((metafield) => metafield.key === key);
      return found ? { key: found.key, value: found.value } : null;
    },
    async setUserMetafield(key: string, value: string): Promise<void> {
      const { data } = await client.mutate({ mutation: SetUserMetafieldDocument, variables: { key, value } });
      refuse("setUserMetafield", data?.userMetafieldsSet);
    },
    async deleteUserMetafield(key: string): Promise<void> {
      const { data } = await client.mutate({ mutation: DeleteUserMetafieldDocument, variables: { key } });
      refuse("deleteUserMetafield", data?.userMetafieldsDelete);
    },
  }));
}

/** Throws the server's reason. An answer without a payload has none, and is no success either. */
function refuse(callback: string, payload: { userErrors: readonly UserError[] } | null | undefined) {
  const reason = payload ? payload.userErrors[0] : {};
  if (reason) throw formatError({ hook: "useUserMetafields", callback }, reason);
}
