import { useCurrentPageData } from "@/core/currentPage/context";
import { useConst } from "@/core/state/hooks";
import { usePageViewUuid } from "./usePageViewUuid";

/** The page view from which the user came to the one that `usePageViewUuid` gives; absent for the first. */
export function usePreviousPageViewUuid(): string | undefined {
  const page = useCurrentPageData();
  const { pageViewUuid } = usePageViewUuid();
  return useConst(() => {
    const current = page.getPageViewUuid();
    // A new screen renders before its page view begins.
    return (current === pageViewUuid ? page.getReferralPageViewUuid() : current) || undefined;
  });
}
