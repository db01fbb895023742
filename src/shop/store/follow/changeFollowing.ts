import type { ApolloCache, ApolloClient } from "@apollo/client";
import { FollowAction } from "@/analytics/buyerEvents/actions";
import { produceEventBusEvent } from "@/core/eventBus";
import { makeChange } from "@/network/changes/makeChange";
import { RezeFollowDocument, RezeFollowedDocument, RezeUnfollowDocument } from "./follow.generated";
import { ShopsFollowedDocument } from "./followedShops.generated";
import { INITIAL_FOLLOWED_QUERY_VARS } from "./followedShopsQuery";

interface Change {
  /** Of the store. */
  rezeId: string;
  action: FollowAction;
  /** The address of its logo, for those who hear of it. */
  rezeImage?: string;
}

/**
 * Follows a store or unfollows it, and tells the app, before and after. Rejects when it isn't done. The server is asked
 * once `earlier` has settled. Buttons take `useFollowReze`.
 */
export async function changeFollowing(client: ApolloClient, change: Change, earlier?: Promise<unknown>) {
  const { rezeId, action } = change;
  const isFollowing = action === FollowAction.FOLLOW;
  produceEventBusEvent("reze_follow_change", change);
  await earlier;
  await ask(client, rezeId, isFollowing);
  if (!isFollowing) removeFromFollowed(client.cache, rezeId);
  produceEventBusEvent("reze_follow_was_changed", change);
}

async function ask(client: ApolloClient, id: string, isFollowing: boolean) {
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
