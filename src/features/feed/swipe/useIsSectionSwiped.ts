import { useFeedSectionContext } from "@/features/feed/context/sectionContext";
import { useIsSwipedOpen } from "@/shared/components/swipeable/activeSwipeables";

/** Whether the surrounding section is swiped open, as a signal. The namespace is that of `useSwipeNamespace`. */
export const useIsSectionSwiped = ({ namespace }: { namespace: string }) =>
  useIsSwipedOpen(namespace, useFeedSectionContext().trackingValues.sectionId);
