import { NetworkStatus, type OperationVariables } from "@apollo/client";
import { computed, effect, type ReadonlySignal, signal } from "@preact/signals-react";
import type { FeedQueryQuery } from "@/features/feed/graphql/feeds.generated";
import { sessionExpired } from "@/features/feed/nodes/sessionExpired";
import { type FeedSectionOptions, toFeedSections } from "@/features/feed/sections/toFeedSections";
import type { ServerSection } from "@/features/feed/serverTypes";
import type { QuerySignals } from "@/network/hooks/QuerySignals";
import { showQueryError } from "@/network/hooks/showQueryError";
import { updatePaginatedQuery } from "@/network/hooks/updatePaginatedQuery";

/** What "FeedQuery" and "HomeFeed" answer. */
export type FeedAnswer = Pick<FeedQueryQuery, "feed">;

export interface FeedStateSettings {
  /** Sections on each page after the first. */
  pageSize: number;
  sectionOptions: ReadonlySignal<FeedSectionOptions>;
  /** Stands before the feed's own sections. */
  leadingSection?: ReadonlySignal<ServerSection | undefined>;
  /** The server has answered with a first page. */
  onLoaded?: () => void;
}

class FeedSessionExpired extends Error {
  override name = "FeedSessionExpired";
}

export type FeedState = ReturnType<typeof feedStateOf>["state"];

/** A feed's query as its screens read it: signals, and two actions that never reject. */
export function feedStateOf<Variables extends OperationVariables>(
  query: QuerySignals<FeedAnswer, Variables>,
  { pageSize, sectionOptions, leadingSection, onLoaded }: FeedStateSettings,
) {
  const { networkStatus } = query;
  const feed = computed(() => query.data.value?.feed);
  const pageInfo = computed(() => feed.value?.sections.pageInfo);
  const hasNextPage = computed(() => pageInfo.value?.hasNextPage ?? false);
  const isExpired = computed(() => sessionExpired(feed.value?.errors) ?? false);
  const sessionError = signal<Error | undefined>(undefined);
  const error = computed(() => query.error.value ?? sessionError.value);
  const interactive = computed(() => query.interactive.value && !isExpired.value);
  const loading = computed(() => {
    if (interactive.value) return false;
    const isAsking = networkStatus.value < NetworkStatus.ready;
    return isAsking || (isExpired.value && !error.value);
  });

  async function refetch() {
    sessionError.value = undefined;
    await query.refetch().catch((failure) => {
      // With nothing on the screen yet, `error` stands there.
      if (feed.value) showQueryError(failure);
    });
  }

  /** The list asks for it again and again while its end is near. */
  async function fetchMore() {
    const after = pageInfo.value?.endCursor;
    if (!hasNextPage.value || networkStatus.value < NetworkStatus.ready) return;
    try {
      const { data } = await query.fetchMore({
        variables: { first: pageSize, after } as unknown as Partial<Variables>,
        updateQuery: (shown, next) =>
          sessionExpired(next.fetchMoreResult.feed?.errors)
            ? (shown as FeedAnswer)
            : updatePaginatedQuery("feed.sections")(shown as FeedAnswer, next),
      });
      if (sessionExpired(data?.feed?.errors)) await refetch();
    } catch (failure) {
      showQueryError(failure);
    }
  }

  /** Gives back the function that ends it. */
  function start() {
    let isKnown = false;
    let isAsked = false;
    let expiredBefore = false;
    return effect(() => {
      const status = networkStatus.value;
      if (status !== NetworkStatus.ready) {
        isAsked = status < NetworkStatus.ready && (isAsked || status !== NetworkStatus.fetchMore);
        return;
      }
      const expired = isExpired.value;
      if (!feed.value || (isKnown && !isAsked)) return;
      if (isAsked && !expired) onLoaded?.();
      // The server ends a feed's session after a while, and its first page starts a new one.
      if (expired && expiredBefore) sessionError.value = new FeedSessionExpired("Also when asked anew");
      // Later, or the client takes it for the request that it is just finishing.
      if (expired && !expiredBefore) setTimeout(refetch);
      expiredBefore = expired;
      isKnown = true;
      isAsked = false;
    });
  }

  const state = {
    sections: computed(() => {
      const leading = leadingSection?.value;
      const own = feed.value?.sections.nodes ?? [];
      return toFeedSections(leading ? [leading, ...own] : own, sectionOptions.value);
    }),
    /** The server's answer, for its header and quick links. */
    feed,
    feedId: computed(() => feed.value?.id),
    interactive,
    /** Nothing can be shown yet. */
    loading,
    refetching: computed(() => interactive.value && networkStatus.value === NetworkStatus.refetch),
    loadingMore: computed(() => networkStatus.value === NetworkStatus.fetchMore),
    networkStatus,
    hasNextPage,
    error,
    queryActions: { fetchMore, refetch },
  };
  return { state, start };
}
