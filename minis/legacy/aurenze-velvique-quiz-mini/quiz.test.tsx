/*
 * Plays the quiz in the rendered app, from its first button to the products, against canned
 * network answers and a clock that the tests move. `open` renders the mini, `answerAll` brings it
 * to the page with the consent checkbox, and each test goes on from there. What the mini did is
 * read from the screen, from `calls` to the host app and from `subscriptions`, the requests that
 * carry an address.
 */
import { act, screen, userEvent } from "@testing-library/react-native";
import { share } from "@/platform/share";
import { renderLegacyMini } from "@/testing/renderMini";
import { App } from "./App";
import { PRODUCTS, productGid, STORE, storeGid } from "./brand";

jest.mock("@/platform/share");
const logged = jest.spyOn(console, "error").mockImplementation();
beforeEach(() => {
  jest.useFakeTimers();
  logged.mockClear();
});

type Stage = NonNullable<Parameters<typeof renderLegacyMini>[1]>;

/**
 * A shade left out has 3 in stock. An explicit 0 survives the `??`, so `{ dusk: 0 }` sells out
 * dusk alone.
 */
const inStore = (stock: { [shade: string]: number }) => ({
  reze: {
    productsByIds: Object.entries(PRODUCTS).map(([shade, id]) => ({
      id: productGid(id),
      title: shade,
      totalInventory: stock[shade] ?? 3,
    })),
  },
});

async function open(network: Stage["network"] = {}) {
  const mini = await renderLegacyMini(<App />, {
    handle: "aurenze-velvique-quiz-mini",
    actions: {
      getAccountInformation: async () => ({
        ok: true,
        data: { status: "available", value: "maya@mail.example" },
      }),
    },
    network: { GetStoreAssets: inStore({}), ...network },
  });
  // A function, so that it filters the requests made up to the moment it is called.
  const subscriptions = () => mini.requests.filter(({ name }) => name === "/minis/proxy");
  return { ...mini, subscriptions };
}

/**
 * User events wait on timers between their steps. With fake timers they would hang unless they
 * advance the clock themselves.
 */
const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
const press = async (name: string | RegExp) => {
  const found = await screen.findAllByRole("button", { name });
  // Several mounted buttons can share a name, and the last in the tree is pressed. `findAllByRole`
  // rejects on no match, so there is one.
  await user.press(found.at(-1) as (typeof found)[number]);
};
const answer = async (name: RegExp) => {
  await user.press(await screen.findByRole("radio", { name }));
  await press("Continue");
};
const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));

async function answerAll(last: RegExp) {
  await press("Start the quiz");
  await answer(/At sunrise/);
  await answer(/Dancing/);
  await answer(last);
}

test("the answers lead to their headings, and the last one to its products", async () => {
  const { calls, subscriptions } = await open({ GetStoreAssets: inStore({ dusk: 0 }) });
  await answerAll(/Deep/);
  await press("View My Results");
  for (const heading of ["Up before\nthe city is", "First on\nthe dance floor", "And a color\nthat dares"]) {
    screen.getByText(heading);
    await pass(3);
  }
  // The closing heading takes its 3 seconds too: four headings, 12 seconds, then the products.
  await pass(3);
  screen.getByText("You are\nVelvique Plum");

  await press("Reze Now");
  // A sold-out page also says "Reze All", and its press leads to the store instead of the product.
  await user.press(screen.getAllByRole("button", { name: "Reze All" })[0] as never);
  expect(calls).toEqual([
    { action: "navigateToProduct", parameters: { productId: productGid(PRODUCTS.plum) } },
    { action: "navigateToReze", parameters: { rezeId: storeGid(STORE.id), rezeName: "Aurenze Beauty" } },
  ]);
  await press("Share your result");
  expect(jest.mocked(share).mock.calls[0]?.[0].message).toMatch(/^Velvique Plum is so my vibe\./);
  expect(subscriptions()).toHaveLength(0);
});

test("an address is sent once, and the next time nobody asks for it", async () => {
  // Holds the request's `resolve`, so the answer stays pending until the test gives it.
  let take = (_: Response) => {};
  const { subscriptions } = await open({
    "/minis/proxy": () => new Promise<Response>((resolve) => (take = resolve)),
  });
  await answerAll(/Warm/);
  await user.press(screen.getByRole("checkbox"));
  await press("View My Results");
  await press("Back");
  await press("Back");
  await press("Continue");
  await user.press(await screen.findByRole("checkbox"));
  await press("View My Results");
  // The form was sent twice while the first request was pending, yet one request went out.
  expect(subscriptions().map(({ sent }) => JSON.stringify(sent))).toEqual([
    expect.stringContaining('"email":"maya@mail.example"'),
  ]);
  await act(async () => take(new Response(null, { status: 202 })));
  await press("Back");
  await press("Back");
  await press("Continue");
  await screen.findByText("Up before\nthe city is");
});

test("a refused address counts as none", async () => {
  await open({ "/minis/proxy": Response.json({ error: "Too many" }, { status: 429 }) });
  await answerAll(/Warm/);
  await user.press(screen.getByRole("checkbox"));
  await press("View My Results");
  await press("Back");
  await press("Back");
  await press("Continue");
  await screen.findByRole("checkbox");
  expect(logged).toHaveBeenCalledTimes(1);
});
