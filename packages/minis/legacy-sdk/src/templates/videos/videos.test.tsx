import { act, fireEvent, screen, userEvent, waitFor } from "@testing-library/react-native";
import { useVideoPlayer } from "expo-video";
import { layOutPager } from "@/testing/layOutPager";
import { renderLegacyMini } from "@/testing/renderMini";
import { MiniInFrontProvider } from "../../hooks/MiniInFront";
import { CrossMerchantShoppableVideos } from "./index";

jest.mock("expo-video", () => ({ useVideoPlayer: jest.fn(), VideoView: () => null }));

const LIST = "cross-merchant-shoppable-videos-flat-list";
const film = (externalId: string) => ({ externalId, videoUrl: externalId, relatedProductsIds: [] });

interface Player {
  playing: boolean;
  muted: boolean;
}
let players: { [uri: string]: Player };

beforeEach(() => {
  players = {};
  jest.mocked(useVideoPlayer).mockImplementation((source) => {
    const { uri } = source as { uri: string };
    players[uri] ??= {
      playing: false,
      muted: false,
      play: () => change(uri, true),
      pause: () => change(uri, false),
      addListener: () => ({ remove() {} }),
    } as Player;
    return players[uri] as never;
  });
});
const change = (uri: string, playing: boolean) => void Object.assign(players[uri] ?? {}, { playing });
const playing = () => Object.keys(players).filter((uri) => players[uri]?.playing);

test("the pressed film comes first, and one plays: the last that was wholly in view, while the mini is in front", async () => {
  const feed = (isInFront: boolean) => (
    <MiniInFrontProvider value={isInFront}>
      <CrossMerchantShoppableVideos items={["a", "b", "c", "b"].map(film)} />
    </MiniInFrontProvider>
  );
  const { rerender } = await renderLegacyMini(feed(true), { entryPointParams: { externalID: "b" } });
  const scrollTo = await layOutPager(LIST);
  expect(playing()).toEqual(["b"]);
  await scrollTo(0.6);
  expect(playing()).toEqual(["b"]);
  await scrollTo(1);
  await waitFor(() => expect(playing()).toEqual(["a"]));
  await rerender(feed(false));
  const hidden = { nativeEvent: { layout: { width: 0, height: 0 } } };
  await fireEvent(screen.getByTestId(`${LIST}-frame`), "layout", hidden);
  screen.getByTestId(LIST);
  expect(playing()).toEqual([]);
  await rerender(feed(true));
  expect(playing()).toEqual(["a"]);
});

test("a press stops a film, and one switch silences them all", async () => {
  await renderLegacyMini(<CrossMerchantShoppableVideos items={["a", "b"].map(film)} />);
  const scrollTo = await layOutPager(LIST);
  await userEvent.press(screen.getByRole("button", { name: "Pause video" }));
  expect(playing()).toEqual([]);
  await userEvent.press(screen.getAllByTestId("mute-button")[0] as never);
  await scrollTo(1);
  await waitFor(() => expect(players).toMatchObject({ b: { playing: true, muted: true } }));
});

test("the last page asks for more, one call at a time, and a swipe asks again after a failure", async () => {
  let fail = (_: Error) => {};
  const fetchMore = jest.fn(() => new Promise((_, reject) => (fail = reject)));
  jest.spyOn(console, "warn").mockImplementation();
  await renderLegacyMini(<CrossMerchantShoppableVideos items={["a", "b"].map(film)} fetchMore={fetchMore} />);
  const scrollTo = await layOutPager(LIST);
  expect(fetchMore).not.toHaveBeenCalled();
  await scrollTo(1);
  await fireEvent(screen.getByTestId(LIST), "scrollBeginDrag");
  expect(fetchMore).toHaveBeenCalledTimes(1);
  await act(async () => fail(new Error("offline")));
  await fireEvent(screen.getByTestId(LIST), "scrollBeginDrag");
  expect(fetchMore).toHaveBeenCalledTimes(2);
});

test("a feed keeps its place while another screen hides it, which takes its size in browsers", async () => {
  await renderLegacyMini(<CrossMerchantShoppableVideos items={["a", "b"].map(film)} />);
  const scrollTo = await layOutPager(LIST);
  await scrollTo(1);
  const nothing = { x: 0, y: 0, width: 0, height: 0 };
  await fireEvent.scroll(screen.getByTestId(LIST), {
    nativeEvent: { contentOffset: nothing, layoutMeasurement: nothing, contentSize: nothing },
  });
  await layOutPager(LIST);
  await waitFor(() => expect(playing()).toEqual(["b"]));
});
