import { CombinedGraphQLErrors } from "@apollo/client/errors";
import { useApolloClient } from "@apollo/client/react";
import { useCallback } from "react";
import { AgentCreateConversationDocument } from "./createConversation.generated";

export function useConversation() {
  const client = useApolloClient();
  /** The new conversation's id, or null when the server makes none. Rejects when it can't be asked. */
  const createConversation = useCallback(async (): Promise<string | null> => {
    const { data, error } = await client.mutate({
      mutation: AgentCreateConversationDocument,
      errorPolicy: "all",
    });
    if (error && !CombinedGraphQLErrors.is(error)) throw error;
    return (!error && data?.agentConversationCreate?.agentConversation?.id) || null;
  }, [client]);
  return { createConversation };
}
