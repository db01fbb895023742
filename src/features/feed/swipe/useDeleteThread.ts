import { useApolloClient } from "@apollo/client/react";
import { produceEventBusEvent } from "@/core/eventBus";
import { makeChange } from "@/network/changes/makeChange";
import { useToast } from "@/shared/components/toast/useToast";
import { DeleteConversationDocument, DeletedConversationDocument } from "./swipe.generated";

interface UseDeleteThreadOptions {
  conversationId: string;
  onComplete?: () => void;
}

/** Deletes a conversation with the shopping agent. Tells the user when that fails, and then fails itself. */
export function useDeleteThread({ conversationId, onComplete }: UseDeleteThreadOptions) {
  const client = useApolloClient();
  const { showError } = useToast();

  const deleteThread = async () => {
    const variables = { conversationId };
    const tellOthers = () => {
      produceEventBusEvent("refetch_threads");
      onComplete?.();
    };
    try {
      await makeChange(client, {
        async send() {
          const { data } = await client.mutate({ mutation: DeleteConversationDocument, variables });
          const answer = data?.agentConversationDelete;
          if (answer?.conversationId && !answer.userErrors.length) return answer.conversationId;
          // The server also refuses when there is nothing left to delete.
          throw new Error("The server refused", { cause: answer?.userErrors });
        },
        question: { query: DeletedConversationDocument, variables, fetchPolicy: "no-cache" },
        find: ({ agentConversation }) => (agentConversation ? undefined : conversationId),
        onLate: tellOthers,
      });
    } catch (cause) {
      showError();
      throw new Error("The conversation was not deleted", { cause });
    }
    tellOthers();
  };
  return { deleteThread };
}
