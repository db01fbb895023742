import { NetworkStatus, type OperationVariables } from "@apollo/client";
import { computed, effect, type ReadonlySignal, signal } from "@preact/signals-react";
import type { RefObject } from "react";
import { updatePaginatedQuery } from "@/core/lib/updatePaginatedQuery";
import type { FeedListHandle } from "@/features/feed/context/FeedContext";
import type { FeedQueryQuery } from "@/features/feed/graphql/feeds.generated";
import { sessionExpired } from "@/features/feed/nodes/sessionExpired";
import { type FeedSectionOptions, toFeedSections } from "@/features/feed/sections/toFeedSections";
import type { ServerSection } from "@/features/feed/serverTypes";
import type { QuerySignals } from "@/network/hooks/QuerySignals";
import { reportQueryError, showQueryError } from "@/network/hooks/showQueryError";
import { connection } from "@/platform/connection";
import { canStartAnew } from "./canStartAnew";

/** What "FeedQuery" and "HomeFeed" answer. */
export type FeedAnswer = Pick<FeedQueryQuery, "feed">;

export interface FeedStateSettings {
  /** Sections on each page after the first. */
  pageSize: number;
  sectionOptions: ReadonlySignal<FeedSectionOptions>;
  /** Stands before the feed's own sections. */
  leadingSection?: ReadonlySignal<ServerSection | undefined>;
  /** The server's first page has come to be shown. */
  onLoaded?: () => void;
  /** The list that shows the feed. */
  listRef: RefObject<FeedListHandle | null>;
}

class FeedSessionExpired extends Error {
  override name = "FeedSessionExpired";
}

export type FeedState = ReturnType<typeof feedStateOf>["state"];

/** A feed's query as its screens read it: signals, and actions that never reject. */
export function feedStateOf<Variables extends OperationVariables & { first?: number | null }>(
  query: QuerySignals<FeedAnswer, Variables>,
  { pageSize, sectionOptions, leadingSection, onLoaded, listRef }: FeedStateSettings,
) {
  const feed = computed(() => query.data.value?.feed);
  const pageInfo = computed(() => feed.value?.sections.pageInfo);
  const hasNextPage = computed(() => pageInfo.value?.hasNextPage ?? false);
  const isExpired = computed(() => sessionExpired(feed.value?.errors) ?? false);
  const sessionError = signal<Error | undefined>(undefined);
  const error = computed(() => query.error.value ?? sessionError.value);
  const interactive = computed(() => query.interactive.value && !isExpired.value);
  const hasMissedPage = signal(false);
  const isFresh = signal(false);
  /** To be asked for again once the network is back. */
  let missed: (() => Promise<void>) | undefined;
  /** What the user waits for beside the query's own first answer. */
  const awaited = signal<NetworkStatus.refetch | NetworkStatus.fetchMore | undefined>(undefined);
  const networkStatus = computed(() => {
    if (awaited.value) return awaited.value;
    const status = query.networkStatus.value;
    // Nobody waits for a renewal.
    return status === NetworkStatus.fetchMore ? NetworkStatus.ready : status;
  });
  const loading = computed(() => {
    if (interactive.value) return false;
    const isAsking = networkStatus.value < NetworkStatus.ready;
    return isAsking || (isExpired.value && !error.value);
  });

  function noteLoaded() {
    hasMissedPage.value = false;
    isFresh.value = true;
    onLoaded?.();
  }

  /**
   * Asks for the first page, which takes the place of all others. The server ends a feed's session after a while: then
   * no later page can follow, and a first page starts the next session. Gives where the feed goes on, if it does.
   */
  async function startAnew({
    isSessionOver = false,
    deduplicate = true,
  } = {}): Promise<string | null | undefined> {
    let isShown = false;
    const { data } = await query.fetchMore({
      deduplicate,
      updateQuery: (shown, { fetchMoreResult, variables }) => {
        isShown =
          !sessionExpired(fetchMoreResult.feed?.errors) &&
          (isSessionOver || canStartAnew(shown.feed?.sections.nodes.length, variables.first, listRef));
        return isShown ? fetchMoreResult : shown;
      },
    });
    if (sessionExpired(data?.feed?.errors)) {
      if (isSessionOver) throw new FeedSessionExpired("Also when asked anew");
      return startAnew({ isSessionOver: true });
    }
    if (!isShown) return;
    noteLoaded();
    const next = data?.feed?.sections.pageInfo;
    return next?.hasNextPage ? next.endCursor : undefined;
  }

  let underWay: Promise<unknown> | undefined;
  /** One request at a time that the user waits for. */
  async function waitFor(status: NonNullable<typeof awaited.value>, request: () => Promise<unknown>) {
    if (awaited.peek()) return;
    awaited.value = status;
    try {
      underWay = request();
      await underWay;
    } finally {
      awaited.value = undefined;
    }
  }

  const refetch = () => refetchBy(startAnew);
  /** For when nothing that is shown is true any more: the first page takes its place wherever the user reads. */
  async function replace() {
    await underWay?.catch(() => undefined);
    await refetchBy(() => startAnew({ isSessionOver: true, deduplicate: false }));
    // A list whose end was in sight before doesn't ask again.
    await fetchMore();
  }

  async function refetchBy(request: () => Promise<unknown>) {
    sessionError.value = undefined;
    // With nothing on the screen yet, `error` stands there.
    if (!feed.peek()) return void (await query.refetch().catch(() => undefined));
    try {
      await waitFor(NetworkStatus.refetch, request);
    } catch (failure) {
      if (isExpired.peek()) sessionError.value = failure as Error;
      else showQueryError(failure);
    }
  }

  /** The list asks for it again and again while its end is near. */
  async function fetchMore() {
    // What is under way moves that end. The list looks again only after an answer, and must not get one before.
    if (awaited.peek()) return void (await underWay?.catch(() => undefined));
    if (!hasNextPage.peek() || networkStatus.peek() < NetworkStatus.ready) return;
    try {
      await waitFor(NetworkStatus.fetchMore, fetchNextPage);
    } catch (failure) {
      missed = fetchMore;
      // The end of the list says so.
      reportQueryError(failure);
      hasMissedPage.value = true;
    }
  }

  async function fetchNextPage() {
    // Of a feed from an earlier run only the first page was kept, and not where it goes on.
    const after = pageInfo.peek()?.endCursor ?? (await startAnew());
    if (!after) return;
    const { data } = await query.fetchMore({
      variables: { first: pageSize, after } as unknown as Partial<Variables>,
      updateQuery: (shown, next) =>
        sessionExpired(next.fetchMoreResult.feed?.errors)
          ? shown
          : updatePaginatedQuery("feed.sections")(shown, next),
    });
    if (sessionExpired(data?.feed?.errors)) await startAnew({ isSessionOver: true });
    hasMissedPage.value = false;
  }

  /** Brings what the cache knew up to date, with nobody waiting for it. */
  async function renew() {
    isFresh.value = false;
    if (!feed.peek() || networkStatus.peek() < NetworkStatus.ready) return;
    await startAnew().catch(() => {
      missed = renew;
    });
  }

  async function leaveExpiredSession() {
    if (!isExpired.peek() || error.peek() || awaited.peek()) return;
    await startAnew({ isSessionOver: true }).catch((failure) => {
      sessionError.value = failure;
    });
  }

  /** Gives back the function that ends it. */
  function start() {
    let isAsked = false;
    const stopWatching = effect(() => {
      const status = query.networkStatus.value;
      if (status !== NetworkStatus.ready) {
        isAsked = status !== NetworkStatus.fetchMore;
        return;
      }
      if (!feed.value) return;
      // Later, or the client takes it for the request that it is just finishing.
      if (isExpired.value) setTimeout(leaveExpiredSession);
      else if (isAsked) noteLoaded();
      isAsked = false;
    });
    const stopListening = connection.subscribe(({ isConnected }) => {
      if (!isConnected || !missed) return;
      void missed();
      missed = undefined;
    });
    return () => {
      stopWatching();
      stopListening();
    };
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
    /** False again while it is asked for once more. */
    nextPageFailed: computed(() => hasMissedPage.value && networkStatus.value !== NetworkStatus.fetchMore),
    /** The server has sent these sections since the screen opened. */
    isFresh: isFresh as ReadonlySignal<boolean>,
    error,
    listRef,
    queryActions: { fetchMore, refetch, renew, replace },
  };
  return { state, start };
}
