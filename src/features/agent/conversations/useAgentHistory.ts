import { NetworkStatus } from "@apollo/client";
import { computed, signal } from "@preact/signals-react";
import { useEventBusConsumer } from "@/core/eventBus";
import { useActions, useConst, useOnValueChange } from "@/core/state/hooks";
import { FIRST_PAGE_SIZE } from "@/features/agent/constants";
import { fetchNextPage } from "@/network/hooks/fetchNextPage";
import { settled } from "@/network/hooks/settled";
import { useQuerySignal } from "@/network/hooks/useQuerySignal";
import { useAuthentication } from "@/network/session/authentication";
import type { AgentHistory } from "@/shop/agent/agentContext";
import { AgentConversationsDocument } from "./agentConversations.generated";
import { useConversation } from "./useConversation";

const NEXT_PAGE_SIZE = 12;

/** The user's conversations for the whole app. They are asked for as soon as somebody reads them. */
export function useAgentHistory(): AgentHistory {
  const isNeeded = useConst(() => signal(false));
  const { isLoggedIn, userId } = useAuthentication();
  const query = useQuerySignal(AgentConversationsDocument, {
    variables: { first: FIRST_PAGE_SIZE },
    // The next user sees nothing of them.
    skip: !isNeeded.value || !isLoggedIn.value,
    fetchPolicy: "cache-and-network",
    // Whoever shows the conversations shows the failure.
    useDefaultErrorHandling: false,
  });
  const { createConversation } = useConversation();

  const { send } = useActions(() => ({
    async fetchMoreConversations() {
      if (query.networkStatus.peek() === NetworkStatus.fetchMore) return;
      await settled(query.networkStatus);
      return fetchNextPage(query, "agentConversations", (after) => ({ first: NEXT_PAGE_SIZE, after }));
    },
    /** Asks for as many as there are: no row goes from under the user. */
    async refetchConversations(onError: (error: unknown) => void = () => undefined) {
      if (!isNeeded.peek() || !isLoggedIn.peek()) return;
      const shown = query.data.peek()?.agentConversations?.nodes.length ?? 0;
      if (shown <= FIRST_PAGE_SIZE) await query.refetch().catch(onError);
      else {
        const updateQuery = <Data>(_: Data, { fetchMoreResult }: { fetchMoreResult: Data }) =>
          fetchMoreResult;
        await query.fetchMore({ variables: { first: shown }, updateQuery }).catch(onError);
      }
    },
    createConversation,
  }));
  useOnValueChange(userId.value, () => void send.refetchConversations());
  useEventBusConsumer({ eventId: "refetch_threads", observer: () => void send.refetchConversations() });

  return useConst(() => {
    // The first reader may be drawing right now. One who comes back later wants to see what is new since.
    const watched = () =>
      queueMicrotask(() => {
        if (isNeeded.peek()) void send.refetchConversations();
        else isNeeded.value = true;
      });
    return {
      conversations: computed(() => query.data.value?.agentConversations?.nodes ?? [], { watched }),
      conversationsKnown: computed(() => (query.data.value ? true : query.error.value ? null : false)),
      loadingMoreConversations: computed(() => query.networkStatus.value === NetworkStatus.fetchMore),
      hasMoreConversations: computed(
        () => query.data.value?.agentConversations?.pageInfo.hasNextPage ?? false,
      ),
      actions: send,
    };
  });
}
