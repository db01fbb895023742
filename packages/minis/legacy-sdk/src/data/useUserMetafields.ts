import { DeleteUserMetafieldDocument, SetUserMetafieldDocument, useMinisMutation } from "@app/minis-sdk";
import { useActions } from "@/core/state/hooks";

/** Small values that the server keeps with the user's account. What it refuses stands in the answer, as `userErrors`. */
export function useUserMetafields() {
  const [set] = useMinisMutation(SetUserMetafieldDocument);
  const [remove] = useMinisMutation(DeleteUserMetafieldDocument);
  return useActions(() => ({
    updateUserMetafieldsInfo: (key: string, value: string) => set({ variables: { key, value } }),
    deleteUserMetafieldsInfo: (key: string) => remove({ variables: { key } }),
  })).send;
}
