/*
 * Drives the mini through its loading states with made-up config and feed answers, and checks
 * which posts appear and in what order. The last table renders the store's block by itself and
 * looks at which kind of list its settings lead to.
 */
import { act, screen, userEvent } from "@testing-library/react-native";
import { renderLegacyMini } from "@/testing/renderMini";
import { App } from "./App";
import { gallimo_api_retry_ms } from "./api";
import { StoreBlock } from "./StoreBlock";

// useFeed pauses with setTimeout between requests, and fake timers let the tests pass over that
// wait.
jest.useFakeTimers();
// A feed that fails to load logs a warning, which one case brings about on purpose.
jest.spyOn(console, "warn").mockImplementation();

const reze = { id: "gid://corvane/Reze/9", mycorvaneDomain: { host: "a.example" } };
/**
 * With null as its url, a post has no picture and is left out of a picture feed.
 */
const post = (id: string, url: string | null = `${id}.jpg`) => ({
  id,
  caption: { text: `Post ${id}` },
  images: { standard_resolution: { url } },
  tagged_products: [],
});

/**
 * Feed answers are used up in order, one a request, while the config stays the same.
 */
const open = (feeds: unknown[], externalId?: string) =>
  renderLegacyMini(<App />, {
    extensionData: { reze },
    extensionContext: { extensionTarget: "tovo.store.block.render", extraData: { externalId } },
    network: {
      "/gallimo/minis/config": { feedType: "IMAGE", config: { api_version: "v2", limit: 3 } },
      "/gallimo/feed/v2": () => feeds.shift(),
      TovoMinisProducts: { reze: null },
      TovoMinisReze: { reze: null },
    },
  });

test("posts that are still collected are waited for; the pressed one comes first, and one without picture is left out", async () => {
  const preparing = (loading_count: string) => ({ meta: { code: 202, loading_count } });
  const posts = { meta: { code: 200 }, data: [post("1"), post("2", null), post("3")] };
  const { requests } = await open([preparing("20%"), preparing("60%"), posts], "3");
  await screen.findByText("20%");
  // One pause exactly: the next request goes out, and act lets the state that it sets be rendered.
  await act(() => jest.advanceTimersByTimeAsync(gallimo_api_retry_ms));
  await screen.findByText("60%");
  await act(() => jest.advanceTimersByTimeAsync(gallimo_api_retry_ms));
  const shown = await screen.findAllByText(/^Post/);
  // Post 3 was pressed and so comes before post 1; post 2 has no picture.
  expect(shown.map(({ props }) => props.children)).toEqual(["Post 3", "Post 1"]);
  expect(requests.find(({ name }) => name === "/gallimo/feed/v2")?.url).toMatch(
    /\?account=a\.example&api_version=v2&limit=3&mini=1$/,
  );
});

// Both reach the same button by different ways: the error through the failed state, the other
// through a feed that is ready but leaves nothing to show.
test.each([
  ["that doesn't load", new TypeError("offline")],
  ["without a picture", { meta: { code: 200 }, data: [post("2", null)] }],
])("a feed %s gets another try", async (_, first) => {
  await open([first, { meta: { code: 200 }, data: [post("1")] }]);
  // The press starts a new attempt, which fetches the config again and takes the second feed.
  await userEvent.press(await screen.findByRole("button", { name: "Try again" }));
  await screen.findByText("Post 1");
});

test.each([
  ["pictures side by side", { feedType: "IMAGE" }, "IMAGE_CAROUSEL_COLLECTION"],
  ["films", { feedType: "" }, "VIDEO_COLLECTION"],
  ["nothing without items", { items: [] }, null],
])("the store's page has %s", async (_, settings, list) => {
  const items = [{ id: "1", imageURL: "1.jpg", videoURL: "1.mp4" }];
  // The case's settings come last, so an empty `items` replaces the list above. An empty feedType
  // isn't undefined, so the default "IMAGE" doesn't apply and films are shown.
  const value = JSON.stringify({ items, ...settings });
  await renderLegacyMini(<StoreBlock extensionData={{ reze: { ...reze, metafield: { value } } }} />);
  if (list) screen.getByTestId(list);
  else expect(screen.queryByText("View all")).toBeNull();
});
