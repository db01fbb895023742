import { randomUUID } from "node:crypto";
import {
  type Conversation,
  conversationById,
  conversationsOf,
  createConversation,
  deleteConversation,
  recentImagesOf,
} from "../conversations.mts";
import { type Paging, page } from "../page.mts";
import { productById } from "../samples/catalogue.mts";
import type { Answers } from "../schema.mts";

type ById = { conversationId: string };
type Feedback = ById & { agentMessageId: string };
type Rating = ById & { rating: { overallScore: number } };

const gone = { message: "This conversation is no longer there.", code: "NOT_FOUND", field: null };

const answers: Answers = {
  Query: {
    agentConversation: (_, { conversationId }: ById, { user }) =>
      conversationById(user, conversationId) ?? null,
    agentConversations: (_, { first, after }: Paging, { user }) => page(conversationsOf(user), first, after),
    discoveryProductsByIds: (_, { productIds }: { productIds: string[] }) =>
      productIds.flatMap((id) => productById(id) ?? []),
    chatHistoryDebug: () => [
      { by: "user", to: "assistant", message: "Do you have mugs without a handle?" },
      { by: "assistant", to: "user", message: "These could be what you're after." },
    ],
  },

  Mutation: {
    agentConversationCreate: (_, __, { user }) => ({ agentConversation: createConversation(user) }),
    agentConversationDelete: (_, { conversationId }: ById, { user }) => {
      const deleted = deleteConversation(user, conversationId);
      return deleted ? { conversationId: deleted } : { conversationId: null, userErrors: [gone] };
    },
    productFeedbackSubmit: (_, { conversationId, ...given }: Feedback, { user }) => {
      const conversation = conversationById(user, conversationId);
      if (!conversation) return { messageFeedback: null, userErrors: [gone] };
      const others = conversation.productFeedbacks.filter(
        ({ agentMessageId }) => agentMessageId !== given.agentMessageId,
      );
      const messageFeedback = { id: randomUUID(), ...given };
      conversation.productFeedbacks = [...others, messageFeedback];
      return { messageFeedback };
    },
    conversationRatingMutation: (_, { conversationId, rating }: Rating, { user }) => {
      const conversation = conversationById(user, conversationId);
      if (!conversation) return { conversationRating: null, userErrors: [gone] };
      const [own] = conversation.conversationRatings;
      const conversationRating = { id: own?.id ?? randomUUID(), approvalStatus: "pending", ...rating };
      conversation.conversationRatings = [conversationRating];
      return { conversationRating };
    },
  },

  Conversation: {
    recentProductImages: (conversation: Conversation) => recentImagesOf(conversation),
  },
};
export default answers;
