import { PayConfirmStatus } from "@app/schema";
import { useQuery } from "@/network/hooks/useQuery";
import { hasOrderSource } from "@/network/session/accounts";
import { useIdentityData } from "@/network/session/useIdentityData";
import { usePayStatus } from "@/shop/pay/usePayStatus";
import { WebauthnCredentialsDocument } from "../passkeys.generated";
import { usePasskeySupported } from "../support";

/**
 * Whether to invite the user to add a passkey. Each question is asked only when the answer before leaves it open,
 * and one that fails means no.
 */
export function usePasskeyRegistrationPrompt({ disabled = false } = {}) {
  const { isPasskeySupported, isLoading: isLoadingSupport } = usePasskeySupported();

  const user = useIdentityData({ skip: disabled });
  const isEligible = hasOrderSource(user.accounts ?? []) && !!user.identity?.email;
  const isLoadingUser = !disabled && (user.loading || (!user.accounts && !user.error));

  const skipsWallet = disabled || !isPasskeySupported || !isEligible;
  const wallet = usePayStatus({ queryVars: { skip: skipsWallet, useDefaultErrorHandling: false } });

  const credentialsQuerySkipped = skipsWallet || wallet.status !== PayConfirmStatus.confirmed;
  const { data, error, loading, refetch } = useQuery(WebauthnCredentialsDocument, {
    fetchPolicy: "network-only",
    skip: credentialsQuerySkipped,
    useDefaultErrorHandling: false,
  });
  const count = data?.webauthnCredentials.length;

  return {
    credentialsQuerySkipped,
    hasCredentials: !!count,
    loading:
      (!disabled && isLoadingSupport) ||
      isLoadingUser ||
      (!skipsWallet && wallet.loading) ||
      (!credentialsQuerySkipped && (loading || (!data && !error))),
    shouldShowPrompt: count === 0,
    refetchCredentials: refetch,
  };
}
