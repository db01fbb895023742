import { NetworkStatus } from "@apollo/client";
import { computed, useSignal } from "@preact/signals-react";
import { useEffect, useMemo, useRef } from "react";
import type { NativeScrollEvent, NativeSyntheticEvent } from "react-native";
import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import { PageType } from "@/core/currentPage/pageType";
import { updatePaginatedQuery } from "@/core/lib/updatePaginatedQuery";
import { useActions } from "@/core/state/hooks";
import { prepareSection } from "@/features/feed/sections/prepareSection";
import type { ServerSection } from "@/features/feed/serverTypes";
import type { FeedSection } from "@/features/feed/types";
import { isRenderableSectionHeader } from "@/features/feed/vocabulary/headers";
import { isRenderableSection, isSingleSection } from "@/features/feed/vocabulary/sections";
import { hasPageArrived } from "@/network/hooks/hasPageArrived";
import { useQuerySignal } from "@/network/hooks/useQuerySignal";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { FeedSectionDetailDocument, type FeedSectionDetailQuery } from "./feedSectionDetail.generated";

interface Options {
  /** The section's global id. */
  id: string;
  queryOptions?: { skip?: boolean };
}

/** The screen has no other section. */
const FIRST = { yPos: 0, relativeRow: 0, absoluteRow: 0 };

const itemsOf = (section: FeedSection | undefined) =>
  section && isSingleSection(section) ? { nodes: section.item ? [section.item] : [] } : section?.items;

const cardCountOf = ({ feedSectionDetail: section }: FeedSectionDetailQuery) =>
  section && "items" in section ? (section.items?.nodes.length ?? 0) : 0;

/** A section on a screen of its own, with all its pages. */
export function useFeedSectionDetailQuery({ id, queryOptions }: Options) {
  const { isAccessibleFontScale } = useTextScaleSettings();
  const { reportEvent } = useQuillet();
  const query = useQuerySignal(FeedSectionDetailDocument, {
    variables: { sectionGid: id },
    // What is cached is renewed below, with a care that the client doesn't take.
    fetchPolicy: "cache-first",
    useDefaultErrorHandling: false,
    notifyOnNetworkStatusChange: true,
    ...queryOptions,
  });

  const loadingMore = useSignal(false);
  const scrolled = useRef(0);

  const { send } = useActions(() => ({
    /** A late first page must not take the later ones from under a user who reads there. */
    async renew() {
      if (queryOptions?.skip || !query.data.peek()) return;
      await query.fetchMore({
        updateQuery: (shown, { fetchMoreResult }) =>
          scrolled.current < 1 || cardCountOf(shown) <= cardCountOf(fetchMoreResult)
            ? fetchMoreResult
            : shown,
      });
    },
    async fetchMore() {
      const { pageInfo } = itemsOf(state.section.peek()) as {
        pageInfo?: { hasNextPage?: boolean; endCursor?: string | null };
      };
      const isIdle = !state.loading.peek() && !loadingMore.peek();
      if (!pageInfo?.hasNextPage || !pageInfo.endCursor || !isIdle) return;
      loadingMore.value = true;
      const hasCome = await hasPageArrived(
        query.fetchMore({
          variables: { sectionGid: id, itemsAfter: pageInfo.endCursor },
          updateQuery: updatePaginatedQuery("feedSectionDetail.items"),
        }),
      );
      loadingMore.value = false;
      return hasCome;
    },
    async refetch() {
      if (queryOptions?.skip) return;
      await query.refetch();
      reportEvent({
        type: "interaction",
        interactionType: InteractionType.FeedSectionRefetch,
        pageType: PageType.FeedSection,
      });
    },
  }));

  const state = useMemo(() => {
    const { networkStatus } = query;
    const detail = computed(() => query.data.value?.feedSectionDetail as ServerSection | null | undefined);
    // As one, where a feed's list draws an expandable grid row by row.
    const section = computed(() =>
      detail.value && isRenderableSection(detail.value)
        ? prepareSection(detail.value, FIRST, { isAccessibleFontScale })
        : undefined,
    );
    const items = computed(() => itemsOf(section.value));
    const refetching = computed(() => networkStatus.value === NetworkStatus.refetch);
    return {
      interactive: query.interactive,
      error: query.error,
      networkStatus,
      refetching,
      loadingMore,
      loading: computed(() => query.loading.value && !refetching.value && !detail.value),
      section,
      items,
      header: computed(() => {
        const header = detail.value?.header;
        return isRenderableSectionHeader(header) ? header : undefined;
      }),
      hasNextPage: computed(() => {
        const connection = items.value;
        return !!connection && "pageInfo" in connection && !!connection.pageInfo?.hasNextPage;
      }),
    };
  }, [query, isAccessibleFontScale, loadingMore]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another section is renewed too.
  useEffect(() => {
    send.renew().catch(() => undefined); // The old cards are still good.
  }, [id, send]);
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    scrolled.current = nativeEvent.contentOffset.y;
  };
  return { ...state, queryActions: send, onScroll };
}
