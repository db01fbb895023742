import { signal } from "@preact/signals-react";
import { act, fireEvent, renderHook, screen } from "@testing-library/react-native";
import { makeMutable } from "react-native-reanimated";
import { WebView } from "react-native-webview";
import { analyticsReporter } from "@/analytics/quillet/pipeline/reporter";
import { type ProductDetails, ProductDetailsContext, useProductDetails } from "@/features/product/context";
import { connection } from "@/platform/connection";
import { renderApp } from "@/testing/renderApp";
import { MainSectionMediaCarousel } from "./MainSectionMediaCarousel";
import type { ShownMediaItem } from "./mediaItems";
import { ProductDetailsMediaCarousel } from "./ProductDetailsMediaCarousel";
import { usePausableMedia } from "./usePausableMedia";
import { YoutubeVideoPlayer } from "./YoutubeVideoPlayer";
import { getYouTubeVideoId, MAIN_SCRIPT, PlayerState } from "./youTubePage";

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

test("a video plays on when the product comes anew, and stops with another variant's pictures", async () => {
  const source = { url: "https://cdn.example/film.mp4", format: "mp4" };
  const report = jest.fn();
  const shown = (first = "film") => (
    <MainSectionMediaCarousel
      media={[{ ...film, id: first, sources: [source] } as ShownMediaItem]}
      height={400}
      brokerId="1"
      productId="2"
      onMediaViewed={report}
    />
  );
  const { rerender } = await renderApp(shown());
  await fireEvent.press(screen.getByLabelText("Play the video"));
  await rerender(shown());
  expect(screen.getByLabelText("Pause the video")).toBeOnTheScreen();
  await rerender(shown("other"));
  expect(screen.getByLabelText("Play the video")).toBeOnTheScreen();
});

const picture = (id: string) => ({ __typename: "StorefrontMediaImage", id }) as unknown as ShownMediaItem;
const ofCard = picture("ofCard");
const shown = signal([ofCard]);

function Pictures() {
  const page = { ...useProductDetails(), partialProduct: signal({ id: "7", media: [ofCard] }), media: shown };
  return (
    <ProductDetailsContext value={page as unknown as ProductDetails}>
      <ProductDetailsMediaCarousel dropMediaShrinkValue={makeMutable(0)} scrollY={makeMutable(0)} />
    </ProductDetailsContext>
  );
}

test("the picture of the card that led to a product is reported by its id and place there, once those are known", async () => {
  const report = jest.spyOn(analyticsReporter, "reportEvent");
  const seen = () =>
    report.mock.calls.flatMap(([event]) =>
      event.type === "product_details_media_impression" ? [[event.mediaId, event.itemIndex]] : [],
    );
  await renderApp(<Pictures />);
  const viewableItems = [{ item: ofCard, index: 0 }];
  await fireEvent(screen.getByTestId("SHELF"), "viewableItemsChanged", { viewableItems, changed: [] });
  expect(seen()).toEqual([]);
  await act(async () => {
    shown.value = [picture("box"), { ...picture("red"), placeholderId: ofCard.id }];
  });
  expect(seen()).toEqual([["red", 1]]);
});

test("only the user's own presses in YouTube's player count as theirs", async () => {
  const [play, pause] = [jest.fn(), jest.fn()];
  const player = (paused: boolean) => (
    <YoutubeVideoPlayer
      source="https://youtu.be/abc"
      controls
      paused={paused}
      onPressPlay={play}
      onPressPause={pause}
    />
  );
  const page = jest.mocked(WebView as unknown as (props: { onMessage: (event: object) => void }) => null);
  const tell = (eventType: string, data?: number) =>
    act(async () =>
      page.mock.lastCall?.[0].onMessage({ nativeEvent: { data: JSON.stringify({ eventType, data }) } }),
    );
  const { rerender } = await renderApp(player(false));
  await tell("playerReady");
  await tell("playerStateChange", PlayerState.PLAYING);
  await rerender(player(true));
  await tell("playerStateChange", PlayerState.PAUSED);
  expect([play, pause].map(({ mock }) => mock.calls.length)).toEqual([0, 0]);

  await tell("playerStateChange", PlayerState.PLAYING);
  await rerender(player(false));
  await tell("playerStateChange", PlayerState.PAUSED);
  expect([play, pause].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
});
