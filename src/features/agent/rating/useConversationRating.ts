import type { ConversationRatingInput } from "@app/schema";
import { useEffect, useState } from "react";
import { useActions } from "@/core/state/hooks";
import { extractModelIdFromGID } from "@/features/feed/ids";
import { useMutation } from "@/network/hooks/useMutation";
import { useQuery } from "@/network/hooks/useQuery";
import {
  AgentConversationRatingsDocument,
  type ConversationRatingFragment,
  RateConversationDocument,
} from "./conversationRating.generated";

const stands = ({ approvalStatus }: ConversationRatingFragment) =>
  approvalStatus === "pending" || approvalStatus === "approved";

/** How the user has rated a conversation, which is known by its global id. Whoever rates tells the user of failures. */
export function useConversationRating(conversationId: string | undefined) {
  const query = useQuery(AgentConversationRatingsDocument, {
    variables: { conversationId: conversationId ?? "" },
    skip: !conversationId,
    useDefaultErrorHandling: false,
  });
  const [rate, mutation] = useMutation(RateConversationDocument);
  const [ratings, setRatings] = useState<readonly ConversationRatingFragment[]>([]);
  const answered = query.data?.agentConversation?.conversationRatings;
  useEffect(() => {
    if (answered) setRatings(answered);
  }, [answered]);

  /** One mutation serves a first rating and a changed one. */
  async function submit(rating: ConversationRatingInput) {
    const modelId = conversationId && extractModelIdFromGID(conversationId);
    if (!modelId) return undefined;
    try {
      const { data } = await rate({ variables: { conversationId: modelId, rating } });
      const payload = data?.conversationRatingMutation;
      if (!payload?.conversationRating || payload.userErrors.length) return undefined;
      void query.refetch().catch(() => undefined);
      return payload.conversationRating;
    } catch {
      // `error` tells it.
      return undefined;
    }
  }

  const { send } = useActions(() => ({
    async createRating(rating: ConversationRatingInput) {
      const created = await submit(rating);
      if (created) setRatings((others) => [...others, created]);
      return created;
    },
    async updateRating(id: string, rating: ConversationRatingInput) {
      const updated = await submit(rating);
      if (updated) setRatings((all) => all.map((former) => (former.id === id ? updated : former)));
      return !!updated;
    },
    refetchRatings: () => query.refetch(),
  }));
  return {
    ...send,
    ratings,
    loading: query.loading || mutation.loading,
    error: (mutation.error ?? query.error)?.message,
    hasRatings: ratings.length > 0,
    userRating: ratings.find(stands),
  };
}
