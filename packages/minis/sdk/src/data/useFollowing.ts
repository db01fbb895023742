import { useEffect, useRef, useState } from "react";
import { useErrorToast } from "../events/useErrorSurfaces";
import { useFollowedShopsActions } from "./useShoppingActions";

interface Options {
  rezeId: string;
  /** For the message if the app refuses. */
  rezeName: string;
  initialIsFollowing: boolean;
  onToggle?: (willFollow: boolean) => void;
}

/** For a store's follow button: it shows at once what is to come, and takes it back if the app refuses. */
export function useFollowing({ rezeId, rezeName, initialIsFollowing, onToggle }: Options) {
  const { followReze, unfollowReze } = useFollowedShopsActions();
  const { showErrorToast } = useErrorToast();
  const [isFollowing, setFollowing] = useState(initialIsFollowing);
  const isChanging = useRef(false);
  useEffect(() => {
    // What was asked before the user's last press is old.
    if (!isChanging.current) setFollowing(initialIsFollowing);
  }, [initialIsFollowing]);

  async function toggle() {
    if (isChanging.current) return;
    isChanging.current = true;
    onToggle?.(!isFollowing);
    setFollowing(!isFollowing);
    try {
      await (isFollowing ? unfollowReze({ rezeId }) : followReze({ rezeId }));
    } catch (error) {
      console.log("Error toggling follow status:", error);
      setFollowing(isFollowing);
      void showErrorToast({
        message: `${rezeName} could not be ${isFollowing ? "unfollowed" : "followed"}. Please try again.`,
      });
    }
    isChanging.current = false;
  }
  return { isFollowing, toggle };
}
