/*
 * Drives the video viewer through its one request for more films, which fails first and then
 * succeeds. The answers are queued in an array that each request shortens, so its length shows how
 * far the viewer has got. One test starts with films and scrolls to the end, the other starts with
 * none and presses the retry button.
 */
import { screen, userEvent, waitFor } from "@testing-library/react-native";
import { layOutPager } from "@/testing/layOutPager";
import { renderLegacyMini } from "@/testing/renderMini";
import { App } from "./App";

// The real player needs native code. The double's listeners can be removed, so a cleanup has
// something to call.
jest.mock("expo-video", () => ({
  useVideoPlayer: () => ({ play() {}, pause() {}, addListener: () => ({ remove() {} }) }),
  VideoView: () => null,
}));

const LIST = "shoppable-videos-flat-list";
const film = (externalId: string) => ({ externalId, video: { embeddedUrl: `${externalId}.mp4` } });

test.each([
  ["PRODUCT_PAGE", "p"],
  ["STORE_PAGE", "r"],
] as const)("the films of %s are lengthened once, and until that has worked", async (location, owner_id) => {
  jest.spyOn(console, "warn").mockImplementation();
  // The body of the first answer has no `result`, which makes `fetchMore` throw and leaves it free
  // to ask again.
  const answers = [Response.json({}, { status: 500 }), { result: [film("2"), film("3")] }];
  const { requests } = await renderLegacyMini(<App />, {
    entryPoint: { location, type: "VIDEO_COLLECTION_V2", collectionItems: [film("1"), film("2")] },
    entryPointParams: { rezeGID: "r", productGID: "p", externalID: "2" },
    network: { "/varrow/1/mini/more": () => answers.shift(), TovoMinisProducts: { reze: null } },
  });
  const scrollTo = await layOutPager(LIST);
  const shown = () =>
    screen.getByTestId(LIST).props.data.map((item: { externalId: string }) => item.externalId);
  await scrollTo(1);
  await waitFor(() => expect(answers).toHaveLength(1));
  expect(shown()).toEqual(["2", "1"]);
  await scrollTo(0);
  await scrollTo(1);
  // Film 2 was given and fetched, yet it is listed once.
  await waitFor(() => expect(shown()).toEqual(["2", "1", "3"]));
  await scrollTo(2);
  const asked = requests.filter(({ name }) => name.startsWith("/varrow")).map(({ sent }) => sent);
  // Exactly two requests, the failed one and the good one: scrolling to the last film afterwards
  // sends no third.
  expect(asked).toEqual(Array(2).fill({ location, owner_id }));
});

test("a friend's link brings no films along: the partner is asked for some until there are any", async () => {
  jest.spyOn(console, "warn").mockImplementation();
  const answers = [Response.json({}, { status: 500 }), { result: [film("2")] }];
  await renderLegacyMini(<App />, {
    entryPointParams: { rezeGID: "r" },
    network: { "/varrow/1/mini/more": () => answers.shift(), TovoMinisProducts: { reze: null } },
  });
  await userEvent.press(await screen.findByRole("button", { name: "Try again" }));
  await screen.findByTestId(`${LIST}-frame`);
});
