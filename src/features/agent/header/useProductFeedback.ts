import { useApolloClient } from "@apollo/client/react";
import { useActions } from "@/core/state/hooks";
import { toBareId, toConversationGid } from "@/features/agent/conversationIds";
import { useQuery } from "@/network/hooks/useQuery";
import {
  AgentProductFeedbackDocument,
  SubmitProductFeedbackDocument,
  type SubmitProductFeedbackMutation,
  type SubmitProductFeedbackMutationVariables,
} from "./productFeedback.generated";

type Feedback = Partial<SubmitProductFeedbackMutationVariables>;
type MessageFeedback = NonNullable<SubmitProductFeedbackMutation["productFeedbackSubmit"]>["messageFeedback"];
type FeedbackResult = { success: true; data: MessageFeedback } | { success: false; error: string };

const MISSING_IDS = { success: false, error: "Something went wrong" } as const;
const NOT_SUBMITTED = { success: false, error: "Unable to submit feedback. Please try again." } as const;

/** What the user thinks of the products in a conversation's answers. Takes global and bare ids alike. */
export function useProductFeedback(conversation: string | undefined) {
  const client = useApolloClient();
  const conversationId = conversation ? toConversationGid(conversation) : "";
  const { data, loading, error, refetch } = useQuery(AgentProductFeedbackDocument, {
    variables: { conversationId },
    skip: !conversationId,
  });
  const productFeedbacks = data?.agentConversation?.productFeedbacks ?? [];

  const { send } = useActions(() => ({
    /** Never rejects, and tells the user nothing. */
    async submitProductFeedback({
      conversationId: ofConversation = "",
      agentMessageId = "",
      ...feedback
    }: Feedback): Promise<FeedbackResult> {
      const ids = { conversationId: toBareId(ofConversation), agentMessageId: toBareId(agentMessageId) };
      if (!ids.conversationId || !ids.agentMessageId) return MISSING_IDS;
      try {
        const answer = await client.mutate({
          mutation: SubmitProductFeedbackDocument,
          variables: { ...ids, ...feedback },
          errorPolicy: "all",
        });
        const payload = answer.data?.productFeedbackSubmit;
        if (answer.error || !payload || payload.userErrors.length) return NOT_SUBMITTED;
        if (conversationId) void refetch().catch(() => undefined);
        return { success: true, data: payload.messageFeedback };
      } catch {
        return NOT_SUBMITTED;
      }
    },
    findFeedbackForMessage: (messageId: string | undefined) =>
      productFeedbacks.find(({ agentMessageId }) => toBareId(agentMessageId) === toBareId(messageId ?? "")),
  }));
  return { productFeedbacks, loading, error, refetch, ...send };
}
