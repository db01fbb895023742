import { useMemo, useRef, useState } from "react";
import { useActions } from "@/core/state/hooks";
import { connection } from "@/platform/connection";
import type { ShownMediaItem } from "./mediaItems";

export const VideoPlayerState = {
  PLAYING: "playing",
  /** May start by itself. */
  AUTO_PAUSED: "autoPaused",
  /** Only the user starts it again. */
  USER_PAUSED: "userPaused",
} as const;
export type VideoPlayerState = (typeof VideoPlayerState)[keyof typeof VideoPlayerState];

export type PausableMediaItem = ShownMediaItem & { state: VideoPlayerState };

export interface PlayRequest {
  id: string;
  invokedBy: "user" | "auto";
  /** Hears of it when the request has changed something. */
  onAfterInteraction?: (id: string, action: "play" | "pause", invokedBy: PlayRequest["invokedBy"]) => void;
}

type States = ReadonlyMap<string, VideoPlayerState>;
const ALL_PAUSED: States = new Map();

/** Whether videos may start by themselves: each costs the user some of their plan. */
function isConnectionStrong() {
  const { connectionType, cellularGeneration } = connection.peek();
  return connectionType === "wifi" || cellularGeneration === "4g";
}

/** Which videos of a carousel play. A user's pause is never undone by scrolling. */
export function usePausableMedia({ media }: { media: readonly ShownMediaItem[] }) {
  const [shown, setShown] = useState({ media, states: ALL_PAUSED });
  // Several requests can come before the next render: each builds on the one before.
  const newest = useRef(shown);
  /** Another list of media begins anew. */
  const statesIn = (last: typeof shown) => (last.media === media ? last.states : ALL_PAUSED);
  const stateOf = (id: string) => statesIn(newest.current).get(id) ?? VideoPlayerState.AUTO_PAUSED;

  function change({ id, invokedBy, onAfterInteraction }: PlayRequest, state: VideoPlayerState) {
    // A list reports also what has just left it.
    if (!media.some((item) => item.id === id)) return;
    newest.current = { media, states: new Map(statesIn(newest.current)).set(id, state) };
    setShown(newest.current);
    onAfterInteraction?.(id, state === VideoPlayerState.PLAYING ? "play" : "pause", invokedBy);
  }

  const { send } = useActions(() => ({
    playVideo(request: PlayRequest) {
      const mayStart = stateOf(request.id) === VideoPlayerState.AUTO_PAUSED && isConnectionStrong();
      if (request.invokedBy === "user" || mayStart) change(request, VideoPlayerState.PLAYING);
    },
    pauseVideo(request: PlayRequest) {
      if (request.invokedBy === "user") change(request, VideoPlayerState.USER_PAUSED);
      else if (stateOf(request.id) !== VideoPlayerState.USER_PAUSED) {
        change(request, VideoPlayerState.AUTO_PAUSED);
      }
    },
  }));
  const states = statesIn(shown);
  const pausables = useMemo(
    () =>
      media.map(
        (item): PausableMediaItem => ({
          ...item,
          state: states.get(item.id) ?? VideoPlayerState.AUTO_PAUSED,
        }),
      ),
    [media, states],
  );
  return { pausables, ...send };
}
