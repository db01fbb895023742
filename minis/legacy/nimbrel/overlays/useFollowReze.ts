import { useTovoActions } from "@app/minis-legacy-sdk";
import { useEffect, useRef, useState } from "react";

interface Store {
  rezeId: string;
  isInitialFollowing: boolean | null | undefined;
}

/** Follows a store, or ends that. It shows at once, and is taken back if the app refuses. */
export function useFollowReze({ rezeId, isInitialFollowing }: Store) {
  const { followReze, unfollowReze } = useTovoActions();
  const [isFollowing, setFollowing] = useState(!!isInitialFollowing);
  useEffect(() => setFollowing(!!isInitialFollowing), [isInitialFollowing]);
  const isChanging = useRef(false);

  return {
    isFollowing,
    buttonText: isFollowing ? "Following" : "Follow",
    /** Tells whether it was done. */
    async handleFollow() {
      if (isChanging.current) return false;
      isChanging.current = true;
      setFollowing(!isFollowing);
      const { ok } = await (isFollowing ? unfollowReze : followReze)({ rezeId });
      if (!ok) setFollowing(isFollowing);
      isChanging.current = false;
      return ok;
    },
  };
}
