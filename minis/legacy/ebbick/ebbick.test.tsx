/*
 * Runs the whole mini against made-up answers for films and products, and reads the result from
 * the pager's items and the requests sent. The cases differ in how the mini is opened: from the
 * home feed, by a friend's link or in a store's page. The last table checks how a film's id tells
 * its orientation.
 */
import { fireEvent, screen, userEvent, waitFor } from "@testing-library/react-native";
import { layOutPager } from "@/testing/layOutPager";
import { renderLegacyMini } from "@/testing/renderMini";
import { App } from "./App";
import { isVideoPortrait } from "./videos";

// Stubs for the player: the tests look at the list and the requests, not at playback.
jest.mock("expo-video", () => ({
  useVideoPlayer: () => ({ play() {}, pause() {}, addListener: () => ({ remove() {} }) }),
  VideoView: () => null,
}));

/**
 * Ids are JSON as the partner's are: "1" becomes {"id":"1"}, and idsShown takes the digits out
 * again.
 */
const film = (id: string, rezeId: string, products = ["7"]) => ({
  externalId: JSON.stringify({ id }),
  rezeId,
  video: { embeddedUrl: `${id}.mp4` },
  relatedProducts: products.map((productId) => ({ productId })),
});

/**
 * Each request for further films takes the next answer off the front, so their order matters, and
 * a test can push more after rendering.
 */
const render = (
  location: "HOME_FEED" | "STORE_PAGE",
  answers: unknown[] = [],
  collectionItems = [film("1", "a"), film("2", "b"), film("3", "b", ["gone"])],
) =>
  renderLegacyMini(<App />, {
    entryPoint: { location, type: "VIDEO_COLLECTION_V2", collectionItems },
    network: {
      "/ebbick/widget/minis-infinite-scroll": () => answers.shift(),
      TovoMinisProducts: ({ rezeId: id, productIds }: Record<string, unknown>) => {
        // A list of one turns into its item as text, so ["gone"] matches, and null comes in the
        // product's place.
        const isGone = String(productIds) === "gone";
        const productsByIds = [isGone ? null : { __typename: "MarketplaceProduct", id: "7" }];
        return { reze: { __typename: "Reze", id, name: `Store ${id}`, productsByIds } };
      },
    },
  });

async function open(...opening: Parameters<typeof render>) {
  const { requests } = await render(...opening);
  return { requests, scrollTo: await layOutPager("ebbick-videos") };
}
const list = () => screen.getByTestId("ebbick-videos");
/**
 * The loader's id has no digits, so nothing is left of it and it reads as "loader".
 */
const idsShown = () =>
  list().props.data.map(
    ({ externalId }: { externalId: string }) => externalId.replace(/\D/g, "") || "loader",
  );

test("the home feed goes on with stores that weren't there yet, and drops films whose products are gone", async () => {
  const { requests, scrollTo } = await open("HOME_FEED", [
    { success: true, items: [film("2", "b"), film("4", "c")], rezeId: "c" },
    { success: false },
  ]);
  // Film 3 is still listed, since only its own card, once it has its products' answer, can have it
  // removed.
  expect(idsShown()).toEqual(["1", "2", "3", "loader"]);
  await scrollTo(1);
  // Film 2 came a second time and is left out by its id, while film 3 has been dropped.
  await waitFor(() => expect(idsShown()).toEqual(["1", "2", "4", "loader"]));
  await scrollTo(2);
  const asked = () => requests.filter(({ name }) => name.startsWith("/ebbick")).map(({ sent }) => sent);
  // Store b is sent once though two films are its own. Store c is in the second request because
  // fetchMore notes whose films came.
  await waitFor(() =>
    expect(asked()).toEqual([{ currentShops: ["a", "b"] }, { currentShops: ["a", "b", "c"] }]),
  );
});

test("a home feed whose products are all gone can be asked for films again", async () => {
  // Empty at first, so that the first fetch fails. With the one film dropped as well, the notice
  // appears.
  const answers: unknown[] = [];
  await render("HOME_FEED", answers, [film("3", "b", ["gone"])]);
  const layout = { width: 390, height: 700 };
  await fireEvent(screen.getByTestId("ebbick-videos-frame"), "layout", { nativeEvent: { layout } });
  const again = await screen.findByRole("button", { name: "Try again" });
  answers.push({ success: true, items: [film("4", "c")], rezeId: "c" });
  await userEvent.press(again);
  // The notice had replaced the pager, so the new one has to be laid out as well.
  await layOutPager("ebbick-videos");
  await waitFor(() => expect(idsShown()).toEqual(["4", "loader"]));
});

test("a friend's link hands over no films: the partner's come", async () => {
  // Without an entry point, useVideos starts empty and endless, so the loader is the first page.
  await renderLegacyMini(<App />, {
    entryPointParams: { rezeGID: "a", externalID: "1" },
    network: {
      "/ebbick/widget/minis-infinite-scroll": { success: true, items: [film("4", "c")], rezeId: "c" },
      TovoMinisProducts: { reze: null },
    },
  });
  await layOutPager("ebbick-videos");
  await waitFor(() => expect(idsShown()).toEqual(["4", "loader"]));
});

test("a store's films end, and stay without their products", async () => {
  // Outside the home feed there is no loader page, no fetch and no removal, so film 3 stays too.
  const { requests, scrollTo } = await open("STORE_PAGE");
  await scrollTo(2);
  await screen.findAllByLabelText("Store b");
  expect(idsShown()).toEqual(["1", "2", "3"]);
  expect(requests.some(({ name }) => name.startsWith("/ebbick"))).toBe(false);
});

// JSON.parse accepts a bare 7, which has no `o`, so it counts as portrait like an object without
// one.
test.each([
  ['{"o":"PORTRAIT"}', true],
  ['{"o":"LANDSCAPE"}', false],
  ['{"v":1}', true],
  ["7", true],
])("%s stands: %s", (id, isPortrait) => expect(isVideoPortrait(id)).toBe(isPortrait));
