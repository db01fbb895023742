import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { sharedSlot } from "@/core/state/sharedState";
import { useProductFeedback } from "@/features/agent/header/useProductFeedback";
import { renderApp } from "@/testing/renderApp";
import { renderNavigation } from "@/testing/renderNavigation";

const toast = sharedSlot("toastDescription", null);
const conversationId = "gid://corvane/AgentConversation/7f-1";
const rating = {
  __typename: "ConversationRating",
  id: "r",
  approvalStatus: "pending",
  overallScore: 1,
  overallReason: "Slow",
  criteriaRatings: { __typename: "ConversationCriteriaRatings", safety: 1, relevance: null },
};

async function rate(conversationRatings: object[], answer: object) {
  const RateConversation = jest.fn(() => ({ conversationRatingMutation: answer }));
  const conversation = { __typename: "Conversation", id: conversationId, conversationRatings };
  const app = await renderNavigation(undefined, {
    network: { AgentConversationRatings: { agentConversation: conversation }, RateConversation },
  });
  await act(async () => app.navigation.push("Agent.ConversationRating", { conversationId }));
  await screen.findByRole("button", { name: "Send rating" });
  return { ...app, RateConversation };
}

test("a rating begins with the last one, and is sent once", async () => {
  const { RateConversation } = await rate([{ ...rating, approvalStatus: "rejected", id: "old" }, rating], {
    conversationRating: rating,
    userErrors: [],
  });
  await screen.findByDisplayValue("Slow");
  await fireEvent.press(screen.getByRole("radio", { name: "Good" }));
  await fireEvent.changeText(screen.getByDisplayValue("Slow"), "");
  const submit = screen.getByRole("button", { name: "Send rating" });
  await act(async () => {
    void fireEvent.press(submit);
    void fireEvent.press(submit);
  });
  await waitFor(() => expect(toast.peek()?.text).toBe("Thanks for your rating"));
  expect(RateConversation.mock.calls).toEqual([
    [
      {
        conversationId: "7f-1",
        rating: { overallScore: 2, overallReason: null, criteriaRatings: { safety: 1, relevance: null } },
      },
    ],
  ]);
});

test("a refused rating stays on the screen, and nothing is sent without a score", async () => {
  const { RateConversation } = await rate([], {
    conversationRating: null,
    userErrors: [{ __typename: "UserError", message: "no" }],
  });
  await fireEvent.press(screen.getByRole("button", { name: "Send rating" }));
  expect(RateConversation).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByRole("radio", { name: "Poor" }));
  await fireEvent.press(screen.getByRole("button", { name: "Send rating" }));
  await waitFor(() => expect(toast.peek()?.text).toMatch(/wasn’t saved/));
  screen.getByRole("radio", { name: "Poor" });
});

let feedback: ReturnType<typeof useProductFeedback>;
function Conversation() {
  feedback = useProductFeedback("7f-1");
  return null;
}

test("products' feedback takes global and bare ids alike, and never fails", async () => {
  const stored = {
    __typename: "ProductMessageFeedback",
    id: "f",
    agentMessageId: "gid://corvane/Message/m-1",
  };
  const answers = [
    { messageFeedback: { ...stored }, userErrors: [] },
    { messageFeedback: null, userErrors: [{ __typename: "UserError", message: "no" }] },
  ];
  const { requests } = await renderApp(<Conversation />, {
    network: {
      AgentProductFeedback: {
        agentConversation: { __typename: "Conversation", id: conversationId, productFeedbacks: [stored] },
      },
      SubmitProductFeedback: () => ({ productFeedbackSubmit: answers.shift() }),
    },
  });
  await waitFor(() => expect(feedback.findFeedbackForMessage("m-1")?.id).toBe("f"));
  expect(requests.at(-1)?.sent).toEqual({ conversationId });

  const submit = (agentMessageId: string) =>
    act(async () => feedback.submitProductFeedback({ conversationId, agentMessageId }));
  expect(await submit("")).toEqual({ success: false, error: "Something went wrong" });
  expect(await submit("gid://corvane/Message/m-1")).toMatchObject({ success: true, data: { id: "f" } });
  const sent = requests.filter(({ name }) => name === "SubmitProductFeedback");
  expect(sent.map((request) => request.sent)).toEqual([{ conversationId: "7f-1", agentMessageId: "m-1" }]);
  expect(await submit("m-1")).toMatchObject({ success: false, error: /try again/ });
});
