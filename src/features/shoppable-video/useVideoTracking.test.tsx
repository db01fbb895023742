import { renderHook } from "@testing-library/react-native";
import type { VideoAction } from "@/analytics/buyerEvents/actions";
import * as buyerEvents from "@/analytics/buyerEvents/useBuyerEvent";
import { useVideoTracking } from "./useVideoTracking";
import { videoEventStore } from "./videoEventStore";

const information = { videoId: "v1", pagePosition: 0, pageSize: 2 };

type Step = [
  action: VideoAction,
  position: number | undefined,
  duration: number | undefined,
  segment: number[],
];

test.each<[string, Step[]]>([
  [
    "started, paused twice, resumed, ended",
    [
      ["VIDEO_ACTION_STARTED", 0, 30000, [0, 0, 0]],
      ["VIDEO_ACTION_PAUSED", 12000, 30000, [0, 12000, 12000]],
      ["VIDEO_ACTION_EXITED", 12000, 30000, [0, 12000, 12000]],
      ["VIDEO_ACTION_RESUMED", 12000, 30000, [12000, 12000, 0]],
      ["VIDEO_ACTION_MUTED", 15000, 30000, [0, 0, 0]],
      ["VIDEO_ACTION_ENDED", 29800, 30000, [12000, 30000, 18000]],
    ],
  ],
  [
    "ended without a duration, and skipped after going back",
    [
      ["VIDEO_ACTION_STARTED", 5000, undefined, [5000, 5000, 0]],
      ["VIDEO_ACTION_ENDED", 20000, undefined, [5000, 20000, 15000]],
      ["VIDEO_ACTION_SKIPPED", 2000, undefined, [5000, 2000, 0]],
    ],
  ],
])("what was watched of a video: %s", async (_case, steps) => {
  const videoPlayerEvent = jest.fn();
  jest
    .spyOn(buyerEvents, "useBuyerEvent")
    .mockReturnValue({ videoPlayerEvent } as unknown as buyerEvents.BuyerEventSenders);
  const { result } = await renderHook(() => useVideoTracking("clicked", undefined, information));

  for (const [action, playbackPositionMs, videoDurationMs, segment] of steps) {
    result.current.trackEvent(action, { playbackPositionMs, videoDurationMs });
    const event = videoPlayerEvent.mock.lastCall?.[0];
    const { segmentStartPositionMs, segmentEndPositionMs, watchDurationMs } = event;
    expect([action, segmentStartPositionMs, segmentEndPositionMs, watchDurationMs]).toEqual([
      action,
      ...segment,
    ]);
  }
});

test("staff find the newest hundred events", () => {
  videoEventStore.clearEvents();
  const listener = jest.fn();
  const stop = videoEventStore.subscribe(listener);
  for (let position = 0; position <= 100; position++) {
    videoEventStore.addEvent({ pagePosition: position } as never);
  }
  const positions = videoEventStore.getEvents().map(({ pagePosition }) => pagePosition);
  expect([positions.length, positions[0], positions.at(-1)]).toEqual([100, 100, 1]);
  stop();
  videoEventStore.clearEvents();
  expect(listener).toHaveBeenCalledTimes(101);
});
