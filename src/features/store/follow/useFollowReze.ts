import type { ApolloCache } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { useState } from "react";
import { FollowAction } from "@/analytics/buyerEvents/actions";
import { produceEventBusEvent } from "@/core/eventBus";
import { useActions } from "@/core/state/hooks";
import { ShopsFollowedDocument } from "@/features/store/followed/followedShops.generated";
import { INITIAL_FOLLOWED_QUERY_VARS } from "@/features/store/followed/followedShopsQuery";
import type { ImageRecord } from "@/shared/components/images/imageRecord";
import { resizeImageForPixelRatio } from "@/shared/components/images/imageUrls";
import { RezeFollowDocument, RezeUnfollowDocument } from "./follow.generated";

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
  const fresh = { id, followed, accepted: followed, shown: followed };
  const [kept, setState] = useState(fresh);
  const isOutdated = kept.id !== id || kept.followed !== followed;
  if (isOutdated) setState(fresh);
  const localIsFollowing = isOutdated ? followed : kept.shown;

  const { send } = useActions(() => ({
    async change(isFollowing: boolean) {
      if (localIsFollowing === isFollowing) return;
      const action = isFollowing ? FollowAction.FOLLOW : FollowAction.UNFOLLOW;
      const change = {
        rezeId: id,
        action,
        ...(isFollowing && { rezeImage: resizeImageForPixelRatio(rezeImage, IMAGE_SIZE) }),
      };
      setState((state) => ({ ...state, shown: isFollowing }));
      produceEventBusEvent("reze_follow_change", change);
      if (!isFollowing) onUnfollowButtonPressed?.();
      try {
        const answer = isFollowing
          ? (await client.mutate({ mutation: RezeFollowDocument, variables: { id } })).data?.rezeFollow
          : (await client.mutate({ mutation: RezeUnfollowDocument, variables: { id } })).data?.rezeUnfollow;
        if (!answer?.reze) throw new Error(`The server refused to ${action} the store ${id}`);
      } catch (error) {
        setState((state) =>
          // A later press can have asked for the opposite meanwhile.
          state.id === id && state.shown === isFollowing ? { ...state, shown: state.accepted } : state,
        );
        throw error;
      }
      setState((state) => (state.id === id ? { ...state, accepted: isFollowing } : state));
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
