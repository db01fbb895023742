import { useCallback } from "react";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";

/** Opens the voucher whose link was followed. */
export function useCollectTovoCashNavigation() {
  const { navigate } = useTovoNavigation();
  return useCallback(
    async ({ voucherCode }: { voucherCode?: string }) => {
      // Without a code there is nothing to collect, but there are offers.
      if (!voucherCode) return navigate("TovoCash");
      navigate("TovoCash", { screen: "TovoCashCollect", params: { voucherCode } });
    },
    [navigate],
  );
}
