import { generateTokenDocument } from "./generateToken.generated";
import { useMinisMutation } from "./useMinisQuery";

/** Makes a token by which a mini's own server knows the user. Failures are left to the caller. */
export function useGenerateAuthToken() {
  const [generateToken, { loading, error }] = useMinisMutation(generateTokenDocument);
  return { generateToken, loading, error };
}
