import { useActions, useConst } from "@/core/state/hooks";
import { useMiniAppContext } from "@/shop/minis/useMiniAppContext";
import { useRuntimeConsent } from "../consent/useRuntimeConsent";
import { type AnyOperations, type GatedMini, gateActions } from "./gateActions";

/**
 * The operations as the mini around may call them, or the one whose block is drawn here. The functions stay the same,
 * and run with the latest render's values.
 */
export function useGatedActions<Given extends AnyOperations>(operations: Given, block?: GatedMini) {
  const context = useMiniAppContext();
  const requestRuntimeConsent = useRuntimeConsent();
  const { send: latest } = useActions(() => operations);
  const { send: gatekeeper } = useActions(() => ({
    requestRuntimeConsent,
    getMini(): GatedMini {
      if (block) return block;
      if (context.isRenderedInMini) return context;
      throw new Error("There is no mini around, and no block was named");
    },
  }));
  return useConst(() => gateActions(latest, gatekeeper));
}
