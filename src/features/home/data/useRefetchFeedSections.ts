import { useApolloClient } from "@apollo/client/react";
import type { ReadonlySignal } from "@preact/signals-react";
import { useFocusEffect, useNavigation } from "@react-navigation/native";
import { safeFireAndForget } from "@/core/crash/bugsnag";
import { useEventBusConsumer } from "@/core/eventBus";
import { useActions, useConst } from "@/core/state/hooks";
import { FeedSectionDocument } from "@/features/feed/graphql/feeds.generated";
import { useRemoveSectionFromCache } from "@/features/feed/swipe/useRemoveSection";
import type { FeedSection } from "@/features/feed/types";
import { isRenderableSection } from "@/features/feed/vocabulary/sections";

const FOLLOWED_SHOPS_SECTION_NAME = "followed_shops";
const RECENTLY_VIEWED_SECTION_NAME = "recently_viewed";

export const getSectionByModelName = (sections: readonly FeedSection[], name: string) =>
  sections.find(({ metadata }) => metadata?.sectionGid?.modelName === name);

const showsThread = (section: FeedSection) =>
  section.__typename === "SingleSection" && section.item?.__typename === "ThreadCard";

/**
 * Keeps single sections of the home feed fresh without asking for all of it. An answer reaches the feed through
 * the cache.
 */
export function useRefetchFeedSections(sections: ReadonlySignal<readonly FeedSection[]>) {
  const client = useApolloClient();
  const removeFromCache = useRemoveSectionFromCache();
  const { isFocused } = useNavigation();
  const pendingIds = useConst(() => new Set<string>());

  const renderable = () => sections.peek().filter(isRenderableSection);
  const ask = async (sectionGid: string) => {
    const variables = { sectionGid };
    const { data } = await client.query({
      query: FeedSectionDocument,
      variables,
      fetchPolicy: "network-only",
    });
    return data?.feedSection ?? [];
  };

  const { send } = useActions(() => ({
    /** Takes the section away when the server has nothing for it any more. A failed request changes nothing. */
    performRefetch: async (sectionId: string) => {
      const section = renderable().find(({ id }) => id === sectionId);
      if (!section) return;
      const answer = await ask(sectionId);
      if (answer.length === 0) removeFromCache(section.__typename, sectionId);
    },
    /** For what changes on another screen: the section is asked for when the user comes back to home. */
    enqueueRefetch: (modelName: string) => {
      const section = getSectionByModelName(renderable(), modelName);
      if (section) pendingIds.add(section.id);
    },
    enqueueThreads: () => {
      for (const section of renderable()) if (showsThread(section)) pendingIds.add(section.id);
    },
    refetchPending: () => {
      for (const id of pendingIds) safeFireAndForget(() => send.performRefetch(id));
      pendingIds.clear();
    },
    refetchFollowedShops: () => {
      const section = getSectionByModelName(renderable(), FOLLOWED_SHOPS_SECTION_NAME);
      if (section) safeFireAndForget(() => ask(section.id));
    },
  }));

  useFocusEffect(send.refetchPending);
  useEventBusConsumer({
    eventIds: ["reze_follow_was_changed", "following_feed_viewed"],
    observer: send.refetchFollowedShops,
  });
  // One that the user deletes here has its own way out of the feed.
  useEventBusConsumer({ eventId: "refetch_threads", observer: send.enqueueThreads });
  useEventBusConsumer({
    eventIds: ["product_page_viewed", "recently_viewed_product_removed"],
    observer: () => {
      send.enqueueRefetch(RECENTLY_VIEWED_SECTION_NAME);
      if (isFocused()) send.refetchPending();
    },
  });
  return send;
}
