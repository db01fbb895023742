import { usePageViewUuid } from "@/analytics/usePageViewUuid";

/** Shared by the sections of one page view, of which one at a time is swiped open. */
export const useSwipeNamespace = () => `feed-v2-${usePageViewUuid().pageViewUuid}`;
