import { PayConfirmStatus } from "@app/schema";
import { useComputed, useSignal } from "@preact/signals-react";
import { useLayoutEffect } from "react";
import { useReadyWithin } from "@/core/state/useReadyWithin";
import { useRoomAbove } from "@/navigation/chrome/useRoomAbove";
import { useAuthentication } from "@/network/session/authentication";
import { useRetryOnceConnected } from "@/platform/connection/useRetryOnceConnected";
import { usePayStatus } from "@/shop/pay/usePayStatus";
import { useAccountPasskeyNotification } from "./useAccountPasskeyNotification";

/** Milliseconds that the page waits for them. */
const PATIENCE = 1000;

/** What the account page asks of the user above all that can be pressed there. It loads until `areReady`. */
export function useNoticesAbove(isPageKnown: boolean) {
  const isGuest = useAuthentication().isGuestUser.value;
  const passkey = useAccountPasskeyNotification();
  const wallet = usePayStatus({
    queryVars: {
      fetchPolicy: "cache-and-network",
      skip: !isPageKnown || isGuest,
      useDefaultErrorHandling: false,
    },
  });
  useRetryOnceConnected(!!wallet.error, () => void wallet.refetch().catch(() => undefined));
  const mustConfirmPhone = wallet.status === PayConfirmStatus.must_confirm_phone_number;

  const isAny = !!passkey.notification || mustConfirmPhone;
  const isAllKnown = isPageKnown && !passkey.loading && (isGuest || !!wallet.data || !!wallet.error);
  const isThere = useSignal(isAny);
  const areKnown = useSignal(isAllKnown);
  const isPageLoaded = useSignal(isPageKnown);
  useLayoutEffect(() => {
    isThere.value = isAny;
    areKnown.value = isAllKnown;
    isPageLoaded.value = isPageKnown;
  }, [isThere, areKnown, isPageLoaded, isAny, isAllKnown, isPageKnown]);

  const areReady = useReadyWithin(PATIENCE, areKnown);
  const { hasRoom } = useRoomAbove({
    isThere,
    isPageShown: useComputed(() => areReady.value && isPageLoaded.value),
  });
  return {
    notification: hasRoom.value ? passkey.notification : undefined,
    mustConfirmPhone: hasRoom.value && mustConfirmPhone,
    areReady: areReady.value,
  };
}
