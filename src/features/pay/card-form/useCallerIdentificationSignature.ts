import { useQuery } from "@/network/hooks/useQuery";
import { CallerIdentificationSignatureDocument } from "./paymentCards.generated";

/** The secret that the card vault knows the app by. Without one the vault decides what it takes. */
export function useCallerIdentificationSignature() {
  const { data, loading, error, refetch } = useQuery(CallerIdentificationSignatureDocument, {
    // The cache is saved on the phone.
    fetchPolicy: "no-cache",
    useDefaultErrorHandling: false,
  });
  return { signature: data?.callerIdentificationSignature?.signature, loading, error, refetch };
}
