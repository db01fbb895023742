import type { ApolloCache } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { useRef, useState } from "react";
import { FollowAction } from "@/analytics/buyerEvents/actions";
import { produceEventBusEvent } from "@/core/eventBus";
import { useActions } from "@/core/state/hooks";
import { makeChange } from "@/network/changes/makeChange";
import type { ImageRecord } from "@/shared/components/images/imageRecord";
import { resizeImageForPixelRatio } from "@/shared/components/images/imageUrls";
import { RezeFollowDocument, RezeFollowedDocument, RezeUnfollowDocument } from "./follow.generated";
import { ShopsFollowedDocument } from "./followedShops.generated";
import { INITIAL_FOLLOWED_QUERY_VARS } from "./followedShopsQuery";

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

  async function ask(isFollowing: boolean) {
    const variables = { id };
    const reze = await makeChange(client, {
      async send() {
        const answer = isFollowing
          ? (await client.mutate({ mutation: RezeFollowDocument, variables })).data?.rezeFollow
          : (await client.mutate({ mutation: RezeUnfollowDocument, variables })).data?.rezeUnfollow;
        return answer?.reze;
      },
      question: { query: RezeFollowedDocument, variables },
      find: ({ reze }) => (reze?.followedByMe === isFollowing ? reze : undefined),
    });
    if (!reze) throw new Error(`The server refused to change whether the store ${id} is followed`);
  }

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
      produceEventBusEvent("reze_follow_change", change);
      if (!isFollowing) onUnfollowButtonPressed?.();
      // In the order of the presses, or the first could have the last word.
      const answer = lastAnswer.current.then(() => ask(isFollowing));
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
      if (!isFollowing) removeFromFollowed(client.cache, id);
      produceEventBusEvent("reze_follow_was_changed", change);
      onFollowStatusChange?.(action, id);
    },
    follow: () => send.change(true),
    unfollow: () => send.change(false),
    toggleFollow: () => send.change(!localIsFollowing),
  }));
  const { follow, unfollow, toggleFollow } = send;
  return { localIsFollowing, follow, unfollow, toggleFollow };
}

/** A followed store comes into the list when it is asked for anew; an unfollowed one leaves at once. */
const removeFromFollowed = (cache: ApolloCache, id: string) =>
  cache.updateQuery(
    { query: ShopsFollowedDocument, variables: INITIAL_FOLLOWED_QUERY_VARS },
    (known) =>
      known?.shopsFollowed && {
        ...known,
        shopsFollowed: {
          ...known.shopsFollowed,
          nodes: known.shopsFollowed.nodes.filter((reze) => reze.id !== id),
        },
      },
  );
