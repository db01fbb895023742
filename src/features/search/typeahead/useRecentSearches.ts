import type { ApolloCache, Reference } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { UserSearchScope } from "@app/schema";
import { useMemo } from "react";
import { LayoutAnimation } from "react-native";
import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import { t } from "@/core/i18n/translator";
import { redactQueryString } from "@/core/redactQueryString";
import { useActions } from "@/core/state/hooks";
import { makeChange } from "@/network/changes/makeChange";
import { useQuerySignal } from "@/network/hooks/useQuerySignal";
import { useToast } from "@/shared/components/toast/useToast";
import {
  type TypeaheadStoreFragment,
  UserRecentSearchesDocument,
  type UserRecentSearchesQuery,
  UserSearchDeleteDocument,
  type UserSearchDeleteMutation,
} from "./suggestions.generated";

/** What the user has searched for, or the store that they went to from a search. */
export type RecentSearch = { id: string } & (
  | { type: "query"; query: string }
  | { type: "reze"; reze: TypeaheadStoreFragment }
);

const variables = { first: 20, scope: UserSearchScope.GLOBAL };
/** The others close the gap when the row has gone. */
const REMOVAL = {
  duration: 300,
  update: { type: LayoutAnimation.Types.easeInEaseOut },
  delete: { duration: 100, type: LayoutAnimation.Types.easeInEaseOut, property: "opacity" },
} as const;

/** The user's own last searches, the newest first. */
export function useRecentSearches() {
  const client = useApolloClient();
  const { reportEvent } = useQuillet();
  const { showErrorWithNetworkCheck } = useToast();
  const answer = useQuerySignal(UserRecentSearchesDocument, {
    variables,
    fetchPolicy: "cache-and-network",
    // The user can search without them.
    useDefaultErrorHandling: false,
  });
  const nodes = answer.data.value?.userRecentSearches?.nodes;
  const recentSearches = useMemo(() => (nodes ?? []).flatMap(toRecentSearch), [nodes]);

  const { send } = useActions(() => ({
    async removeRecentSearchItem(search: RecentSearch) {
      LayoutAnimation.configureNext(REMOVAL);
      const isGone = await makeChange(client, {
        async send() {
          const { data } = await client.mutate({
            mutation: UserSearchDeleteDocument,
            variables: { id: search.id },
            // Gone at once, and there again when the server doesn't agree.
            optimisticResponse: {
              userSearchDelete: {
                __typename: "UserSearchDeletePayload",
                deletedId: search.id,
                userErrors: [],
              },
            },
            update(cache, answer) {
              if (isRemoved(answer.data)) removeFromLists(cache, search);
            },
          });
          return isRemoved(data);
        },
        question: { query: UserRecentSearchesDocument, variables },
        find: ({ userRecentSearches }) =>
          userRecentSearches?.nodes.every(({ id }) => id !== search.id) || undefined,
      }).catch(() => false);
      if (!isGone) {
        showErrorWithNetworkCheck(t("DiscoverySearch.Recent.RemoveFailed"));
        return;
      }
      reportEvent({
        type: "interaction",
        interactionType: InteractionType.RecentSearchDelete,
        interactionValue: search.type === "query" ? redactQueryString(search.query) : search.reze.id,
        uiComponentDescription: search.type,
      });
    },
  }));
  return { ...send, recentSearches, isLoading: !answer.data.value && !answer.error.value };
}

type Node = NonNullable<UserRecentSearchesQuery["userRecentSearches"]>["nodes"][number];

function toRecentSearch({ id, query, selectedResult }: Node): RecentSearch | [] {
  if (selectedResult) return { id, type: "reze", reze: selectedResult };
  return query ? { id, type: "query", query } : [];
}

const isRemoved = (data: UserSearchDeleteMutation | null | undefined) =>
  Boolean(data?.userSearchDelete) && !data?.userSearchDelete?.userErrors.length;

/** With every other entry for the same text or store. */
function removeFromLists(cache: ApolloCache, search: RecentSearch) {
  type Connection = { nodes: readonly Reference[] };
  cache.modify<{ userRecentSearches: Connection | null }>({
    fields: {
      userRecentSearches(found, { readField }) {
        const isSame = (node: Reference) =>
          readField("id", node) === search.id ||
          (search.type === "query"
            ? readField("query", node) === search.query
            : readField("id", readField<Reference>("selectedResult", node)) === search.reze.id);
        const list = found as Connection | null;
        return list && { ...list, nodes: list.nodes.filter((node) => !isSame(node)) };
      },
    },
  });
}
