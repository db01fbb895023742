import { useMemo, useState } from "react";
import { safeFireAndForget } from "@/core/crash/bugsnag";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { ThreadRow } from "@/features/feed/cards/plain/ThreadCard";
import { useDeleteThread } from "@/features/feed/swipe/useDeleteThread";
import { PagedListScreen } from "@/navigation/chrome/PagedListScreen";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { showQueryError } from "@/network/hooks/showQueryError";
import { Box } from "@/shared/components/box/Box";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";
import { useConfirmationSheet } from "@/shared/components/sheets/useConfirmationSheet";
import { EmptyState } from "@/shared/components/small-views/EmptyState";
import { SwipeableActionRow } from "@/shared/components/swipeable/SwipeableActionRow";
import { type AgentConversation, useAgent } from "@/shop/agent/agentContext";
import { ThreadsScreenPlaceholder } from "./ThreadsScreenPlaceholder";

/** What the user has asked the shopping agent, to go on with or to delete. */
export function ThreadsScreen() {
  const navigation = useTovoNavigation();
  const agent = useAgent();
  const { fetchMoreConversations, refetchConversations } = agent.actions;
  const [deletedIds, setDeletedIds] = useState<readonly string[]>([]);
  const all = agent.conversations.value;
  const conversations = useMemo(() => all.filter(({ id }) => !deletedIds.includes(id)), [all, deletedIds]);
  const isKnown = agent.conversationsKnown.value;
  const startNew = () => navigation.push("Agent.Index");

  return (
    <PagedListScreen
      screenName={PageType.Agent}
      headerOptions={{
        title: t("Threads.Title"),
        rightActions: [
          { icon: "edit-filled", accessibilityLabel: t("Threads.NewThreadA11yLabel"), onPress: startNew },
        ],
      }}
      data={conversations}
      keyExtractor={({ id }) => id}
      estimatedItemSize={72}
      renderItem={({ item }) => (
        <DeletableThread
          conversation={item}
          onDeleted={() => setDeletedIds((others) => [...others, item.id])}
        />
      )}
      loading={isKnown === false}
      LoadingComponent={ThreadsScreenPlaceholder}
      ListEmptyComponent={
        isKnown ? (
          <EmptyState
            title={t("Threads.Empty.Title")}
            description={t("Threads.Empty.Description")}
            ctaLabel={t("Threads.Empty.Start")}
            onCtaPress={startNew}
          />
        ) : (
          <QueryErrorView refetch={() => refetchConversations()} />
        )
      }
      hasNextPage={agent.hasMoreConversations.value}
      onEndReached={fetchMoreConversations}
      onRefresh={() => refetchConversations(showQueryError)}
    />
  );
}

interface DeletableThreadProps {
  conversation: AgentConversation;
  onDeleted: () => void;
}

function DeletableThread({ conversation, onDeleted }: DeletableThreadProps) {
  const { showConfirmationSheet } = useConfirmationSheet();
  const { deleteThread } = useDeleteThread({ conversationId: conversation.id, onComplete: onDeleted });
  const ask = () =>
    showConfirmationSheet({
      title: t("Threads.DeleteThreadSheet.Title"),
      body: t("Threads.DeleteThreadSheet.Body"),
      confirmText: t("Threads.DeleteThreadSheet.Button"),
      destructive: true,
      onConfirm: () => safeFireAndForget(deleteThread),
    });
  return (
    <SwipeableActionRow
      groupId="threads"
      id={conversation.id}
      actions={[
        {
          icon: "delete",
          color: "text-inverse",
          backgroundColor: "bg-fill-critical",
          accessibilityLabel: t("Threads.DeleteThreadSheet.Button"),
          onPress: ask,
        },
      ]}
    >
      <Box paddingHorizontal="screen-margin">
        <ThreadRow conversation={conversation} />
      </Box>
    </SwipeableActionRow>
  );
}
