import { useMinisModalOverrides } from "@/shop/minis/useMinisModalOverrides";

/** What stands in place of the arrow back: above a mini, the store's page closes. */
export function useWayBack() {
  const { closeButton, isRenderedInMini } = useMinisModalOverrides();
  return isRenderedInMini ? closeButton : undefined;
}
