/*
 * Renders both collections in a mini whose bridge calls are recorded, and checks how many pictures
 * the grid shows, what a press sends and which film plays. The video library is mocked for the
 * whole file and its view draws nothing. Only the film test gives the hook players to return:
 * plain objects, kept by address, whose play and pause set a flag that the test reads.
 */
import { act, fireEvent, screen, userEvent } from "@testing-library/react-native";
import { useVideoPlayer } from "expo-video";
import { renderLegacyMini } from "@/testing/renderMini";
import { ImageCollection, VideoCollection } from "./index";

jest.mock("expo-video", () => ({ useVideoPlayer: jest.fn(), VideoView: () => null }));

/**
 * The id is the index as text, so "Picture 2" carries "1".
 */
const pictures = (count: number) =>
  Array.from({ length: count }, (_, index) => ({ image: { url: "" }, externalId: String(index) }));

test.each([
  [2, 1],
  [5, 4],
  [8, 6],
  [12, 9],
])("a grid of %i pictures shows %i", async (count, shown) => {
  await renderLegacyMini(<ImageCollection items={pictures(count)} />);
  expect(screen.getAllByLabelText(/^Picture/)).toHaveLength(shown);
});

test("a picture opens the mini with its id, the button without one", async () => {
  const { calls } = await renderLegacyMini(
    <ImageCollection title="" layout="CAROUSEL" items={pictures(3)} />,
  );
  // Throws if there is no such heading, which makes it the check that an empty title gets the
  // standard one.
  screen.getByRole("header", { name: "Reze our Instagram" });
  await userEvent.press(screen.getByLabelText("Picture 2"));
  await userEvent.press(screen.getByRole("button", { name: "View all" }));
  expect(calls).toEqual([
    { action: "openMiniViewer", parameters: { externalId: "1" } },
    { action: "openMiniViewer", parameters: undefined },
  ]);
});

test("the film that rests wholly in view plays, without sound", async () => {
  const players: { [uri: string]: { playing: boolean; muted: boolean } } = {};
  jest.mocked(useVideoPlayer).mockImplementation((source) => {
    const { uri } = source as { uri: string };
    const player = {
      playing: false,
      muted: false,
      play: () => void Object.assign(player, { playing: true }),
      pause: () => void Object.assign(player, { playing: false }),
      addListener: () => ({ remove() {} }),
    };
    // The first player of an address is kept. The hook runs in each render, and a new object every
    // time would lose the playing flag.
    players[uri] ??= player;
    return players[uri] as never;
  });
  // Has to come before the render, so that the wait of the debounce runs on the clock the test
  // moves.
  jest.useFakeTimers();
  const items = ["a", "b", "c"].map((url) => ({ video: { url }, fallbackImage: { url } }));
  await renderLegacyMini(<VideoCollection items={items} />);
  expect(players).toMatchObject({ a: { playing: true, muted: true }, b: { playing: false } });

  const list = screen.getByTestId("VIDEO_COLLECTION");
  // Two cards are reported at once, and the first of them, index 1, is the one to play.
  await fireEvent(list, "viewableItemsChanged", { viewableItems: [{ index: 1 }, { index: 2 }] });
  // 400 ms are less than the 500 a card must rest, so nothing changes yet. The next 200 make 600,
  // and the film changes.
  await act(async () => jest.advanceTimersByTime(400));
  expect(players).toMatchObject({ a: { playing: true }, b: { playing: false } });
  await act(async () => jest.advanceTimersByTime(200));
  expect(players).toMatchObject({ a: { playing: false }, b: { playing: true } });
  jest.useRealTimers();
});
