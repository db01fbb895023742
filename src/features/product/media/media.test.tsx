import { act, renderHook } from "@testing-library/react-native";
import { connection } from "@/platform/connection";
import type { ShownMediaItem } from "./mediaItems";
import { usePausableMedia } from "./usePausableMedia";
import { getYouTubeVideoId, MAIN_SCRIPT } from "./youTubePage";
import { keepWithin, shiftTo } from "./zoom";

const film = { __typename: "StorefrontVideo", id: "film" } as unknown as ShownMediaItem;
const media = [film];
const wifi = { isConnected: true, connectionType: "wifi", cellularGeneration: null };

test.each([
  ["a video starts by itself on a strong connection", wifi, ["auto play"], "playing"],
  [
    "not on a weak one",
    { ...wifi, connectionType: "cellular", cellularGeneration: "3g" },
    ["auto play"],
    "autoPaused",
  ],
  ["scrolled away and back it goes on", wifi, ["auto play", "auto pause", "auto play"], "playing"],
  [
    "what the user has paused stays so",
    wifi,
    ["user play", "user pause", "auto pause", "auto play"],
    "userPaused",
  ],
  ["until they want it", wifi, ["user pause", "user play"], "playing"],
])("%s", async (_case, network, requests, expected) => {
  jest.spyOn(connection, "peek").mockReturnValue(network);
  const { result } = await renderHook(() => usePausableMedia({ media }));
  await act(async () => {
    for (const request of requests) {
      const [invokedBy, action] = request.split(" ");
      const change = action === "play" ? result.current.playVideo : result.current.pauseVideo;
      change({ id: "film", invokedBy: invokedBy as "user" | "auto" });
    }
  });
  expect(result.current.pausables[0]?.state).toBe(expected);
});

test.each([
  ["https://youtu.be/abc?t=5/1", "abc"],
  ["youtube://abc/more", "abc"],
  ["https://www.youtube.com/watch?v=abc&list=1", "abc"],
  ["https://www.youtube.com/embed/abc?start=1", "abc"],
  ["https://films.example/abc", undefined],
])("the video of %s", (url, id) => {
  expect(getYouTubeVideoId(url)).toBe(id);
});

test("a merchant's link can't put a script into the player's page", () => {
  const videoId = '"});alert(1);</script><script>alert(2)//';
  const page = MAIN_SCRIPT({ videoId, controls: true, cc_lang_pref: "en" });
  expect(page).not.toContain("</script><script>alert(2)");
  expect(page).toContain('videoId: "\\"});alert(1);');
});

test("a zoomed picture never leaves its frame", () => {
  const size = { width: 100, height: 200 };
  expect(shiftTo({ x: 100, y: 110 }, size)).toEqual({ x: -100, y: -30 });
  expect(keepWithin({ x: 40, y: -400 }, 2, size)).toEqual({ x: 40, y: -100 });
});
