import { useActions } from "@/core/state/hooks";
import { useTovoActions } from "../../bridge/useTovoActions";

interface Store {
  id: string;
  isFollowing?: boolean | null;
}

/** Follows a store, or ends that. The app tells all queries of the mini how it ended. */
export function useToggleFollowRezeStatus(store: Store | null | undefined) {
  const { followReze, unfollowReze } = useTovoActions();
  return useActions(() => ({
    async onToggleFollowRezeStatus() {
      if (!store) return;
      try {
        await (store.isFollowing ? unfollowReze : followReze)({ rezeId: store.id });
      } catch (error) {
        console.error(error);
      }
    },
  })).send;
}
