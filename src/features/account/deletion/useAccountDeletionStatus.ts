import { usePayUserInfo } from "@/features/pay/upcoming/usePayUserInfo";
import { useUpcomingPayments } from "@/features/pay/upcoming/useUpcomingPayments";
import { isPayUser as isPayUserStatus } from "@/network/session/accounts";
import { usePayStatus } from "@/shop/pay/usePayStatus";

/** Whether the user still pays something in instalments: then their account has to stay. */
export function useAccountDeletionStatus() {
  const wallet = usePayStatus({ queryVars: { fetchPolicy: "cache-and-network" } });
  const isPayUser = isPayUserStatus(wallet.status);
  const { payUserInfo, loading } = usePayUserInfo({ fetchPolicy: "cache-and-network", skip: !isPayUser });
  const mayHaveInstallments = wallet.status === "confirmed" && !!payUserInfo?.hasInstallments;
  const upcoming = useUpcomingPayments({ skip: !mayHaveInstallments });
  return {
    isPayUser,
    hasInstallments: mayHaveInstallments && upcoming.payments.length > 0,
    loading: wallet.loading || loading || upcoming.loading,
  };
}
