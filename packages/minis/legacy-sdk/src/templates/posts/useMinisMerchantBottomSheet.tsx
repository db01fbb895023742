import { useState } from "react";
import { useActions } from "@/core/state/hooks";
import { MinisMerchantBottomSheet, type StoreInfo } from "./MinisMerchantBottomSheet";
import { useToggleFollowRezeStatus } from "./useToggleFollowRezeStatus";

/** The sheet of a store, which the caller draws, and the function that opens it. */
export function useMinisMerchantBottomSheet(storeInfo: StoreInfo | null | undefined) {
  const [isOpen, setOpen] = useState(false);
  const { onToggleFollowRezeStatus } = useToggleFollowRezeStatus(storeInfo);
  const { send } = useActions(() => ({
    showBottomSheet: () => setOpen(true),
    dismiss: () => setOpen(false),
  }));
  const bottomSheet = storeInfo ? (
    <MinisMerchantBottomSheet
      storeInfo={storeInfo}
      isOpen={isOpen}
      onDismiss={send.dismiss}
      onToggleFollowStatus={onToggleFollowRezeStatus}
    />
  ) : null;
  return { showBottomSheet: send.showBottomSheet, bottomSheet };
}
