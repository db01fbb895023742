import { useApolloClient } from "@apollo/client/react";
import { produceEventBusEvent } from "@/core/eventBus";
import { useToast } from "@/shared/components/toast/useToast";
import { DeleteConversationDocument } from "./swipe.generated";

interface UseDeleteThreadOptions {
  conversationId: string;
  onComplete?: () => void;
}

/** Deletes a conversation with the shopping agent. Tells the user when that fails, and then fails itself. */
export function useDeleteThread({ conversationId, onComplete }: UseDeleteThreadOptions) {
  const client = useApolloClient();
  const { showError } = useToast();

  const deleteThread = async () => {
    const { data, error } = await client.mutate({
      mutation: DeleteConversationDocument,
      variables: { conversationId },
      errorPolicy: "all",
    });
    const answer = data?.agentConversationDelete;
    if (error || answer?.userErrors.length || !answer?.conversationId) {
      showError();
      throw new Error("The conversation was not deleted", { cause: error ?? answer?.userErrors });
    }
    produceEventBusEvent("refetch_threads");
    onComplete?.();
  };
  return { deleteThread };
}
