import type { ApolloClient } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { UserRecommendationContentType } from "@app/schema";
import { type Signal, signal } from "@preact/signals-react";
import { type ReactNode, useEffect, useMemo } from "react";
import { useEventBusConsumer } from "@/core/eventBus";
import { sendAgainWhenLost } from "@/network/changes/sendAgainWhenLost";
import { useAuthentication } from "@/network/session/authentication";
import { type RecommendationFeedback, RecommendationFeedbackContext } from "./feedbackContext";
import {
  type FeedbackOutcomeFragment,
  RecommendationHideDocument,
  RecommendationUnhideDocument,
  UserContentReportDocument,
} from "./recommendationFeedback.generated";

/** Knows what the user has hidden since the app's start. Feeds that are loaded later come without it. */
export function RecommendationFeedbackProvider({ children }: { children: ReactNode }) {
  const client = useApolloClient();
  const { feedback, forget } = useMemo(() => createFeedback(client), [client]);
  const { userId } = useAuthentication();
  useEffect(() => userId.subscribe(forget), [userId, forget]);
  // Staff can take back on the server what they have hidden.
  useEventBusConsumer({ eventId: "feed_dev_server_action", observer: forget });
  return <RecommendationFeedbackContext value={feedback}>{children}</RecommendationFeedbackContext>;
}

function createFeedback(client: ApolloClient) {
  const flags = new Map<string, Signal<boolean>>();
  const isHidden = (type: UserRecommendationContentType, id: string) => {
    const key = `${type} ${id}`;
    const flag = flags.get(key) ?? signal(false);
    flags.set(key, flag);
    return flag;
  };

  const feedback: RecommendationFeedback = {
    getBlurredProductSignal: (id) => isHidden(UserRecommendationContentType.PRODUCT, id),
    getBlurredRezeSignal: (id) => isHidden(UserRecommendationContentType.REZE, id),
    actions: {
      hide: (variables) =>
        change(
          isHidden(variables.type, variables.id),
          true,
          sendAgainWhenLost(() => client.mutate({ mutation: RecommendationHideDocument, variables })),
        ),
      unhide: (variables) =>
        change(
          isHidden(variables.type, variables.id),
          false,
          sendAgainWhenLost(() => client.mutate({ mutation: RecommendationUnhideDocument, variables })),
        ),
      report: (variables) => isAccepted(client.mutate({ mutation: UserContentReportDocument, variables })),
    },
  };
  const forget = () => {
    for (const flag of flags.values()) flag.value = false;
  };
  return { feedback, forget };
}

type Answer = Promise<{ data?: { feedback: FeedbackOutcomeFragment | null } | null }>;

/** Cards change at once, and back when the server refuses or can't be reached. */
async function change(flag: Signal<boolean>, value: boolean, answer: Answer) {
  const before = flag.peek();
  flag.value = value;
  const accepted = await isAccepted(answer);
  if (!accepted) flag.value = before;
  return accepted;
}

const isAccepted = (answer: Answer) =>
  answer.then(
    ({ data }) => data?.feedback?.userErrors.length === 0,
    // The caller tells the user; the client has reported the failure.
    () => false,
  );
