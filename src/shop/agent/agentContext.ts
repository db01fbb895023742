import { Screen } from "@app/schema";
import { computed, type ReadonlySignal, signal } from "@preact/signals-react";
import { createContext, useContext } from "react";
import type { PageSearchContext } from "@/core/currentPage/context";
import { t } from "@/core/i18n/translator";
import type { AgentConversationsQuery } from "@/features/agent/conversations/agentConversations.generated";

/** What a message to the shopping agent is about. */
export type MessageContextItem = { id: string } & (
  | { type: "reze"; rezeId: string; name?: string; logoImageUrl?: string }
  | { type: "page"; screen: Screen; label: string }
  | { type: "product"; productId: string; title?: string; imageUrl?: string }
  | { type: "order"; orderId: string }
  | { type: "image"; imageId: string }
);
type ItemOf<Type extends MessageContextItem["type"]> = Extract<MessageContextItem, { type: Type }>;

/** The conversation that the next message goes to. */
export interface ConversationToContinue {
  /** Global. Absent until the server has made it. */
  conversationId?: string;
  title?: string;
  /** Of the screen that shows it. */
  navigationRouteKey: string;
}

export type AgentConversation = NonNullable<AgentConversationsQuery["agentConversations"]>["nodes"][number];

/** The user's conversations, the last one first. Nothing is asked for before somebody reads them. */
export interface AgentHistory {
  conversations: ReadonlySignal<readonly AgentConversation[]>;
  /** Of the first page: null when there has been no answer, only a failure. */
  conversationsKnown: ReadonlySignal<boolean | null>;
  loadingMoreConversations: ReadonlySignal<boolean>;
  hasMoreConversations: ReadonlySignal<boolean>;
  actions: {
    /** Whether the next page has come, if it was asked for. */
    fetchMoreConversations: () => Promise<boolean | undefined>;
    /** Doesn't reject. */
    refetchConversations: (onError?: (error: unknown) => void) => Promise<void>;
    /** The new one's id, or null when the server makes none. */
    createConversation: () => Promise<string | null>;
  };
}

const noHistory: AgentHistory = {
  conversations: signal([]),
  conversationsKnown: signal(false),
  loadingMoreConversations: signal(false),
  hasMoreConversations: signal(false),
  actions: {
    fetchMoreConversations: async () => undefined,
    refetchConversations: async () => undefined,
    createConversation: async () => null,
  },
};

/** What the page in front is about, as far as it can be asked or searched. */
function scopeOf(page: PageSearchContext | undefined): ItemOf<"reze"> | ItemOf<"page"> | undefined {
  if (page?.searchTargetType === "reze_search" && page.rezeId) {
    const { rezeId, rezeName: name, logoImageUrl } = page;
    return { type: "reze", id: `reze ${rezeId}`, rezeId, name, logoImageUrl };
  }
  if (page?.searchTargetType === "orders_search") {
    const label = t("MainNavigationTabs.Orders");
    return { type: "page", id: `page ${Screen.ORDERS}`, screen: Screen.ORDERS, label };
  }
  return undefined;
}

export function createAgent(
  pageSearchContext: ReadonlySignal<PageSearchContext | undefined>,
  history = noHistory,
) {
  /** The user doesn't mean the page that set this. */
  const left = signal<PageSearchContext | undefined>(undefined);
  const scope = computed(() =>
    pageSearchContext.value === left.value ? undefined : scopeOf(pageSearchContext.value),
  );
  const added = signal<readonly MessageContextItem[]>([]);
  const conversation = signal<ConversationToContinue | undefined>(undefined);
  const searchRouteKey = signal<string | undefined>(undefined);
  const stop = signal<{ answer: () => void } | undefined>(undefined);

  return {
    ...history,
    /** All that goes with the next message. */
    messageContextItems: computed(() => (scope.value ? [scope.value, ...added.value] : added.value)),
    rezeContextItem: computed(() => (scope.value?.type === "reze" ? scope.value : undefined)),
    pageContextItem: computed(() => (scope.value?.type === "page" ? scope.value : undefined)),
    hasProductContext: computed(() => added.value.some(({ type }) => type === "product")),
    hasOrderContext: computed(() => added.value.some(({ type }) => type === "order")),
    conversationToContinueIn: computed(() => conversation.value),
    /** Of the agent's screen, while it shows its search in place of the conversation. */
    searchRouteKey: computed(() => searchRouteKey.value),
    /** Ends the answer that is being written now. */
    stopAnswer: computed(() => stop.value?.answer),

    actions: {
      ...history.actions,
      setMessageContextItems(items: readonly MessageContextItem[]) {
        added.value = items;
      },
      addMessageContextItem(item: MessageContextItem) {
        added.value = [...added.value.filter(({ id }) => id !== item.id), item];
      },
      /** Takes out one item, or what the message would continue. */
      removeMessageContextItem(item: MessageContextItem | ConversationToContinue) {
        if ("navigationRouteKey" in item) conversation.value = undefined;
        else if (item.id === scope.value?.id) left.value = pageSearchContext.value;
        else added.value = added.value.filter(({ id }) => id !== item.id);
      },
      setConversationToContinueIn(next: ConversationToContinue | undefined) {
        conversation.value = next;
      },
      setSearchRouteKey(key: string | undefined) {
        searchRouteKey.value = key;
      },
      setStopAnswer(answer: (() => void) | undefined) {
        stop.value = answer && { answer };
      },
    },
  };
}

export type Agent = ReturnType<typeof createAgent>;

export const AgentContext = createContext(createAgent(signal(undefined)));

/** The shopping agent, as far as the whole app knows it. */
export const useAgent = () => useContext(AgentContext);
