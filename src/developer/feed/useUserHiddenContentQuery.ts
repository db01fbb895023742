/*
 * Runs the hidden content query against the network and derives from its answer the header, the
 * items and the paging flags. These are computed signals; the actions read them with `peek`, as
 * they stand at the time of the call. `fetchMore` appends a page, `refetch` repeats the query, and
 * `renew` reloads at least as many items as are shown, if the server still has them.
 */
import { NetworkStatus } from "@apollo/client";
import { computed } from "@preact/signals-react";
import { useMemo } from "react";
import { updatePaginatedQuery } from "@/core/lib/updatePaginatedQuery";
import { useActions } from "@/core/state/hooks";
import { toFeedSections } from "@/features/feed/sections/toFeedSections";
import type { ServerSection } from "@/features/feed/serverTypes";
import { isRenderableSectionHeader } from "@/features/feed/vocabulary/headers";
import { isRenderableSection } from "@/features/feed/vocabulary/sections";
import { hasPageArrived } from "@/network/hooks/hasPageArrived";
import { useQuerySignal } from "@/network/hooks/useQuerySignal";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { UserHiddenContentDocument, type UserHiddenContentQuery } from "./hiddenContent.generated";

const withNextPage = updatePaginatedQuery("userHiddenContent.items");

/**
 * Absent alike for no answer, null content, content of a kind without items, and null items, so
 * callers have one case to test.
 */
function itemsOf(answer: UserHiddenContentQuery | undefined) {
  const content = answer?.userHiddenContent;
  return content && "items" in content ? (content.items ?? undefined) : undefined;
}

/** What the user wants to see no more of, always as the server has it now. */
export function useUserHiddenContentQuery() {
  const { isAccessibleFontScale } = useTextScaleSettings();
  const query = useQuerySignal(UserHiddenContentDocument, {
    fetchPolicy: "network-only",
    useDefaultErrorHandling: false,
    notifyOnNetworkStatusChange: true,
  });

  const state = useMemo(() => {
    const { networkStatus } = query;
    const content = computed(() => query.data.value?.userHiddenContent);
    // The screen takes only its title from here; its rows come from the raw `items`.
    const section = computed(() => {
      const found = content.value as ServerSection | null | undefined;
      return found && isRenderableSection(found)
        ? toFeedSections([found], { isAccessibleFontScale })[0]
        : undefined;
    });
    const items = computed(() => itemsOf(query.data.value));
    // Apollo reports this status during a request only because of `notifyOnNetworkStatusChange`
    // above.
    const loadingMore = computed(() => networkStatus.value === NetworkStatus.fetchMore);
    const refetching = computed(() => networkStatus.value === NetworkStatus.refetch);
    // `loading` is meant for the first load alone: paging, refetching or content already there
    // keep it false, so the list isn't replaced by a spinner.
    return {
      section,
      header: computed(() => {
        const header = section.value?.header;
        return isRenderableSectionHeader(header) ? header : undefined;
      }),
      items,
      hasNextPage: computed(() => !!items.value?.pageInfo?.hasNextPage),
      loading: computed(
        () => query.loading.value && !loadingMore.value && !refetching.value && !content.value,
      ),
      loadingMore,
      refetching,
      interactive: query.interactive,
      error: query.error,
      networkStatus,
    };
  }, [query, isAccessibleFontScale]);

  const { send } = useActions(() => ({
    async fetchMore() {
      const endCursor = state.items.peek()?.pageInfo?.endCursor;
      const isIdle = !state.loading.peek() && !state.loadingMore.peek();
      // Reaching the end more than once while a page is on its way must not ask for that page
      // twice.
      if (!state.hasNextPage.peek() || !endCursor || !isIdle) return;
      return hasPageArrived(
        query.fetchMore({ variables: { itemsAfter: endCursor }, updateQuery: withNextPage }),
      );
    },
    async refetch() {
      await query.refetch();
    },
    /** Asks anew for all pages that are shown, and shows them at once: the list stays where it was scrolled to. */
    async renew() {
      const shown = state.items.peek()?.nodes?.length ?? 0;
      // With no rows there is no scroll position to keep.
      if (shown === 0) return send.refetch();
      let fresh: UserHiddenContentQuery | undefined;
      let itemsAfter: string | null | undefined;
      do {
        // The first pass has no cursor and so asks for the first page. `updateQuery` hands back
        // what was there, which keeps half-renewed lists off the screen.
        const { data } = await query.fetchMore({
          variables: { itemsAfter },
          updateQuery: (before) => before,
        });
        fresh = fresh ? withNextPage(fresh, { fetchMoreResult: data }) : data;
        const { hasNextPage, endCursor } = itemsOf(data)?.pageInfo ?? {};
        // The loop ends at the last page or once enough items are in. With 25 shown and pages of
        // 10 it makes three requests and ends with 30.
        itemsAfter = hasNextPage ? endCursor : undefined;
      } while (itemsAfter && (itemsOf(fresh)?.nodes?.length ?? 0) < shown);
      // A request that fails leaves the loop by throwing, so this line isn't reached and the old
      // list stays.
      query.updateQuery(() => fresh);
    },
  }));
  return { ...state, queryActions: send };
}
