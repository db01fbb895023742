import { Screen } from "@app/schema";
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { Text } from "react-native";
import { produceEventBusEvent } from "@/core/eventBus";
import { getAgentRequestContextFromMessageContextItems } from "@/features/agent/page/requestContext";
import { endSession } from "@/network/session/authentication";
import { type Agent, useAgent } from "@/shop/agent/agentContext";
import { renderApp } from "@/testing/renderApp";
import { renderScreen } from "@/testing/renderScreen";
import { useSignedInUser } from "@/testing/useSignedInUser";
import { ThreadsScreen } from "./ThreadsScreen";

const thread = (id: number) => ({ __typename: "Conversation", id: `c${id}`, title: `Chat ${id}` });

let agent: Agent;
function Reader({ isReading }: { isReading: boolean }) {
  useSignedInUser("BasicAccount");
  agent = useAgent();
  return isReading ? <Text>{agent.conversations.value.map(({ id }) => id).join(" ")}</Text> : null;
}

test("conversations come page by page, to who reads them, and none goes when they are asked for anew", async () => {
  const all = Array.from({ length: 9 }, (_, index) => thread(index + 1));
  const AgentConversations = jest.fn(({ first, after }: Record<string, unknown>) => {
    const start = Number(after ?? 0);
    const end = start + Number(first);
    const pageInfo = { __typename: "PageInfo", hasNextPage: end < all.length, endCursor: String(end) };
    const nodes = all.slice(start, end);
    return { agentConversations: { __typename: "ConversationConnection", nodes, pageInfo } };
  });
  const { rerender } = await renderApp(<Reader isReading={false} />, { network: { AgentConversations } });
  await act(async () => produceEventBusEvent("refetch_threads"));
  expect(AgentConversations).not.toHaveBeenCalled();

  await rerender(<Reader isReading />);
  await screen.findByText("c1 c2 c3 c4 c5 c6");
  expect(agent.hasMoreConversations.value).toBe(true);
  await act(() => agent.actions.fetchMoreConversations());
  screen.getByText("c1 c2 c3 c4 c5 c6 c7 c8 c9");
  all.splice(4, 1);
  await act(async () => produceEventBusEvent("refetch_threads"));
  await screen.findByText("c1 c2 c3 c4 c6 c7 c8 c9");
  // Who comes back sees what has changed meanwhile.
  await rerender(<Reader isReading={false} />);
  all.shift();
  await rerender(<Reader isReading />);
  await screen.findByText("c2 c3 c4 c6 c7 c8 c9");
  await act(async () => endSession());
  expect(agent.conversations.value).toEqual([]);
});

function Threads() {
  useSignedInUser("BasicAccount");
  return <ThreadsScreen />;
}

test("a list that didn't come can be asked for again", async () => {
  const pageInfo = { __typename: "PageInfo", hasNextPage: false };
  const list = { __typename: "ConversationConnection", nodes: [thread(1)], pageInfo };
  const answers: unknown[] = [new Error("no"), { agentConversations: list }];
  await renderScreen(<Threads />, { network: { AgentConversations: () => answers.shift() } });
  await fireEvent.press(await screen.findByRole("button", { name: /try to load/i }));
  await waitFor(() => screen.getByText("Chat 1"));
});

test("the agent is told what a question is about, kind by kind", () => {
  expect(getAgentRequestContextFromMessageContextItems([])).toEqual({ images: [], resources: {} });
  expect(
    getAgentRequestContextFromMessageContextItems([
      { type: "reze", id: "a", rezeId: "1", name: "Moss", logoImageUrl: "l" },
      { type: "reze", id: "b", rezeId: "2" },
      { type: "product", id: "c", productId: "3", title: "Mug", imageUrl: "i" },
      { type: "order", id: "d", orderId: "4" },
      { type: "image", id: "e", imageId: "5" },
      { type: "page", id: "f", screen: Screen.ORDERS, label: "Orders" },
    ]),
  ).toEqual({
    images: ["5"],
    resources: {
      shops: [
        { reze_id: "gid://tovoapp/Reze/1", name: "Moss", logo_image_url: "l" },
        { reze_id: "gid://tovoapp/Reze/2" },
      ],
      products: [{ product_id: "gid://corvane/Product/3", title: "Mug", image_url: "i" }],
      orders: [{ order_id: "gid://tovoapp/Order/4" }],
    },
    page: { screen: "ORDERS" },
  });
});
