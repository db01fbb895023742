import { useActions } from "@/core/state/hooks";
import { useMiniAppContext } from "@/shop/minis/useMiniAppContext";

/** Gives what closes the mini around the caller. A block in a page has none. */
export function useCloseMiniApp() {
  const { setIsMiniAppClosing } = useMiniAppContext();
  return useActions(() => ({ close: () => setIsMiniAppClosing?.(true) })).send.close;
}
