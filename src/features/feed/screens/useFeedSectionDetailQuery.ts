import { NetworkStatus } from "@apollo/client";
import { computed } from "@preact/signals-react";
import { useMemo } from "react";
import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import { PageType } from "@/core/currentPage/pageType";
import { useActions } from "@/core/state/hooks";
import { toFeedSections } from "@/features/feed/sections/toFeedSections";
import type { ServerSection } from "@/features/feed/serverTypes";
import type { FeedSection } from "@/features/feed/types";
import { isRenderableSectionHeader } from "@/features/feed/vocabulary/headers";
import { isSingleSection } from "@/features/feed/vocabulary/sections";
import { updatePaginatedQuery } from "@/network/hooks/updatePaginatedQuery";
import { useQuerySignal } from "@/network/hooks/useQuerySignal";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { FeedSectionDetailDocument } from "./feedSectionDetail.generated";

interface Options {
  /** The section's global id. */
  id: string;
  queryOptions?: { skip?: boolean };
}

const itemsOf = (section: FeedSection | undefined) =>
  section && isSingleSection(section) ? { nodes: section.item ? [section.item] : [] } : section?.items;

/** A section on a screen of its own, with all its pages. */
export function useFeedSectionDetailQuery({ id, queryOptions }: Options) {
  const { isAccessibleFontScale } = useTextScaleSettings();
  const { reportEvent } = useQuillet();
  const query = useQuerySignal(FeedSectionDetailDocument, {
    variables: { sectionGid: id },
    fetchPolicy: "cache-and-network",
    useDefaultErrorHandling: false,
    notifyOnNetworkStatusChange: true,
    ...queryOptions,
  });

  const { send } = useActions(() => ({
    async fetchMore() {
      const { pageInfo } = itemsOf(state.section.peek()) as {
        pageInfo?: { hasNextPage?: boolean; endCursor?: string | null };
      };
      const isIdle = !state.loading.peek() && query.networkStatus.peek() !== NetworkStatus.fetchMore;
      if (!pageInfo?.hasNextPage || !pageInfo.endCursor || !isIdle) return;
      await query.fetchMore({
        variables: { sectionGid: id, itemsAfter: pageInfo.endCursor },
        updateQuery: updatePaginatedQuery("feedSectionDetail.items"),
      });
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
    const section = computed(() =>
      detail.value ? toFeedSections([detail.value], { isAccessibleFontScale })[0] : undefined,
    );
    const items = computed(() => itemsOf(section.value));
    const refetching = computed(() => networkStatus.value === NetworkStatus.refetch);
    const loadingMore = computed(() => networkStatus.value === NetworkStatus.fetchMore);
    return {
      interactive: query.interactive,
      error: query.error,
      networkStatus,
      refetching,
      loadingMore,
      loading: computed(
        () => query.loading.value && !refetching.value && !loadingMore.value && !detail.value,
      ),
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
  }, [query, isAccessibleFontScale]);
  return { ...state, queryActions: send };
}
