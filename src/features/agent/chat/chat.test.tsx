import { fireEvent, screen, waitFor } from "@testing-library/react-native";
import { AccessibilityInfo } from "react-native";
import { authStorage } from "@/network/tokens/authStorage";
import type { Answers } from "@/testing/fakeNetwork";
import { renderScreen } from "@/testing/renderScreen";
import { ChatScreen } from "./ChatScreen";

// The phone's fetch that streams is native.
jest.mock("expo/fetch", () => ({
  fetch: (...request: Parameters<typeof fetch>) => globalThis.fetch(...request),
}));

type Sent = { message: string; topic: string; key: string };
const event = (name: string, data: unknown) => `event: ${name}\ndata: ${JSON.stringify(data)}\n\n`;
/** In two pieces, as a slow network brings it. */
const streamOf = (text: string) =>
  new Response(
    new ReadableStream({
      start(controller) {
        const bytes = new TextEncoder().encode(text);
        controller.enqueue(bytes.slice(0, 25));
        controller.enqueue(bytes.slice(25));
        controller.close();
      },
    }),
  );
const answer = ({ message, topic, key }: Sent, more = {}) =>
  streamOf(
    event("other", {}) + event(topic, { message: `On ${message}: ünder 3 €`, user_key: key, ...more }),
  );

const open = (chat: unknown, { prompt = "mugs", network = {} as Answers } = {}) =>
  renderScreen(<ChatScreen route={{ params: { initialChatPrompt: prompt } }} />, {
    network: { "/chat/message": chat, ...network },
  });
const asked = (requests: { name: string }[]) =>
  requests.filter(({ name }) => name === "/chat/message").length;

test("the question that led here is asked once, and answered with products", async () => {
  const mug = { __typename: "DiscoveryProduct", id: "5", title: "Red mug" };
  const spoken = jest.spyOn(AccessibilityInfo, "announceForAccessibility");
  const { requests, cover, comeBack } = await open((sent: Sent) => answer(sent, { product_ids: ["5"] }), {
    network: { ChatProducts: { discoveryProductsByIds: [mug] } },
  });
  await screen.findByText("On mugs: ünder 3 €");
  screen.getByText("Red mug");
  expect(spoken).toHaveBeenCalledWith("On mugs: ünder 3 €");
  await cover();
  await comeBack();
  expect(asked(requests)).toBe(1);
});

test("an answer with more than the app knows is shown without its products", async () => {
  const { requests } = await open((sent: Sent) => answer(sent, { product_ids: ["5"], survey: {} }));
  await screen.findByText("On mugs: ünder 3 €");
  screen.getByText(/newer version/);
  expect(requests.map(({ name }) => name)).not.toContain("ChatProducts");
});

test("answers find their questions, whichever comes first", async () => {
  let release: () => void = () => undefined;
  const held = new Promise<void>((resolve) => {
    release = resolve;
  });
  await open(async (sent: Sent) => {
    if (sent.message === "mugs") await held;
    return answer(sent, { product_ids: null });
  });
  await fireEvent.changeText(screen.getByLabelText("Ask for anything"), " lamps ");
  await fireEvent.press(screen.getByTestId("send-message-button"));
  await screen.findByText(/^On lamps/);
  expect(screen.queryByText(/^On mugs/)).toBeNull();
  release();
  await screen.findByText(/^On mugs/);
  const texts = screen.getAllByText(/mugs|lamps/).map(({ children }) => String(children[0]).slice(0, 8));
  expect(texts).toEqual(["mugs", "On mugs:", "lamps", "On lamps"]);
});

test.each([
  ["refuses", () => new Response("", { status: 500 })],
  ["is away", () => new Response("", { status: 503 })],
  ["can't be reached", () => new TypeError("offline")],
  ["ends without an answer", () => streamOf(event("other", {}))],
  ["sends what is no JSON", ({ topic }: Sent) => streamOf(`event: ${topic}\ndata: {\n\n`)],
])("when the server %s, the question can be asked again", async (_case, failure) => {
  const answers = [failure, answer];
  const { requests } = await open((sent: Sent) => answers.shift()?.(sent));
  await fireEvent.press(await screen.findByText("Try again"));
  await screen.findByText(/^On mugs/);
  expect(screen.queryByText("Try again")).toBeNull();
  expect(asked(requests)).toBe(2);
});

test("a server that falls silent is given up", async () => {
  jest.useFakeTimers({ doNotFake: ["queueMicrotask", "setImmediate", "nextTick"] });
  try {
    await open(() => new Promise(() => undefined));
    await jest.advanceTimersByTimeAsync(16_000);
    await screen.findByText("Try again");
  } finally {
    jest.useRealTimers();
  }
});

test("an access token that has run out is renewed, once", async () => {
  await authStorage.storeAuthTokens("old", "refresh");
  const authPayload = { __typename: "AuthPayload", accessToken: "new", refreshToken: "r2", expiresIn: 60 };
  const { requests } = await open(() => new Response("", { status: 401 }), {
    network: { RefreshAccessToken: { accessTokenRefresh: { authPayload, userErrors: [] } } },
  });
  await screen.findByText("Try again");
  const tokens = requests
    .filter(({ name }) => name === "/chat/message")
    .map(({ headers }) => headers.get("authorization"));
  expect(tokens).toEqual(["Bearer old", "Bearer new"]);
});

test("an opinion is taken once, and a bad one offers to look for something nearer", async () => {
  const mug = { __typename: "DiscoveryProduct", id: "5", title: "Red mug" };
  const { requests } = await open((sent: Sent) => answer(sent, { product_ids: ["5"] }), {
    network: { ChatProducts: { discoveryProductsByIds: [mug] } },
  });
  await fireEvent.press(await screen.findByText("Dislike"));
  screen.getByText("Thank you for leaving feedback");
  await fireEvent.press(screen.getByLabelText(/similar/i));
  await waitFor(() => expect(asked(requests)).toBe(2));
  screen.getByText("Show me more like “Red mug”");
});
