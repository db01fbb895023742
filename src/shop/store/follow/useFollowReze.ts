import { useApolloClient } from "@apollo/client/react";
import { useRef, useState } from "react";
import { FollowAction } from "@/analytics/buyerEvents/actions";
import { useActions } from "@/core/state/hooks";
import type { ImageRecord } from "@/shared/components/images/imageRecord";
import { resizeImageForPixelRatio } from "@/shared/components/images/imageUrls";
import { changeFollowing } from "./changeFollowing";

interface Options {
  id: string;
  /** The store's logo. */
  rezeImage?: ImageRecord | null;
  /** What the server says. */
  followedByMe?: boolean | null;
  /** Called before the server is asked. */
  onUnfollowButtonPressed?: () => void;
  /** Called once the server has accepted. */
  onFollowStatusChange?: (action: FollowAction, id: string) => void;
}

/** In points, of the picture that listeners get. */
const IMAGE_SIZE = 64;

/**
 * Follows a store and unfollows it. `localIsFollowing` changes at once, and back when the request fails; the
 * failure reaches the caller.
 */
export function useFollowReze({
  id,
  rezeImage,
  followedByMe,
  onUnfollowButtonPressed,
  onFollowStatusChange,
}: Options) {
  const client = useApolloClient();
  const followed = !!followedByMe;
  const fresh = { id, followed, accepted: followed, shown: followed, asked: 0 };
  const [kept, setState] = useState(fresh);
  let state = kept;
  if (kept.id !== id) state = fresh;
  // The answer to an earlier press doesn't undo the last one.
  else if (kept.followed !== followed) state = kept.asked ? { ...kept, followed, accepted: followed } : fresh;
  if (state !== kept) setState(state);
  const localIsFollowing = state.shown;
  const lastAnswer = useRef<Promise<unknown>>(Promise.resolve());

  const { send } = useActions(() => ({
    async change(isFollowing: boolean) {
      if (localIsFollowing === isFollowing) return;
      const action = isFollowing ? FollowAction.FOLLOW : FollowAction.UNFOLLOW;
      const change = {
        rezeId: id,
        action,
        ...(isFollowing && { rezeImage: resizeImageForPixelRatio(rezeImage, IMAGE_SIZE) }),
      };
      setState((last) => ({ ...last, shown: isFollowing, asked: last.asked + 1 }));
      // In the order of the presses, or the first could have the last word.
      const answer = changeFollowing(client, change, lastAnswer.current);
      if (!isFollowing) onUnfollowButtonPressed?.();
      lastAnswer.current = answer.catch(() => undefined);
      const answered = (changes: (last: typeof fresh) => Partial<typeof fresh>) =>
        setState((last) => (last.id === id ? { ...last, asked: last.asked - 1, ...changes(last) } : last));
      try {
        await answer;
      } catch (error) {
        // A later press can have asked for the opposite meanwhile.
        answered(({ shown, accepted }) => ({ shown: shown === isFollowing ? accepted : shown }));
        throw error;
      }
      answered(() => ({ accepted: isFollowing }));
      onFollowStatusChange?.(action, id);
    },
    follow: () => send.change(true),
    unfollow: () => send.change(false),
    toggleFollow: () => send.change(!localIsFollowing),
  }));
  const { follow, unfollow, toggleFollow } = send;
  return { localIsFollowing, follow, unfollow, toggleFollow };
}
