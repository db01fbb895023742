import { PayConfirmStatus, PayEscrowInfoStatus } from "@app/schema";
import { computed } from "@preact/signals-react";
import { useConst } from "@/core/state/hooks";
import { useAuthentication } from "@/network/session/authentication";
import { usePayEscrowInfoQuerySignal } from "./usePayEscrowInfoQuerySignal";
import { usePayStatusQuerySignal } from "./usePayStatusQuerySignal";

/** Whether the user can begin with the wallet details that a store has kept for them. */
export function useIsPayEscrowEligible() {
  const { isGuestUser } = useAuthentication();
  const wallet = usePayStatusQuerySignal({ queryVars: { fetchPolicy: "cache-and-network" } });
  const escrow = usePayEscrowInfoQuerySignal({ fetchPolicy: "cache-and-network" });
  return useConst(() =>
    computed(
      () =>
        !escrow.error.value &&
        escrow.status.value === PayEscrowInfoStatus.PENDING &&
        wallet.status.value === PayConfirmStatus.unset &&
        !isGuestUser.value,
    ),
  );
}
