import { type ReactNode, useState } from "react";
import type { WebViewActions } from "../player/WebViewActions";
import { createShowContext, type MergeState, useMergedState } from "./showState";

/** In seconds. */
interface VideoTimeState {
  currentTime: number;
  duration: number;
}
type VideoTimeActions = Pick<WebViewActions, "setCurrentTime">;

interface VideoTimeContextValue extends Partial<VideoTimeActions> {
  videoTimeState: VideoTimeState;
  setVideoTimeState: MergeState<VideoTimeState>;
  setupVideoTimeWebViewActions: (actions: VideoTimeActions) => void;
}

const [VideoTimeContext, useVideoTimeContext] = createShowContext<VideoTimeContextValue>("VideoTime");

export { useVideoTimeContext };

/** Apart from the video's other state: it changes several times a second. */
export function VideoTimeProvider({ children }: { children: ReactNode }) {
  const [videoTimeState, setVideoTimeState] = useMergedState({ currentTime: 0, duration: 0 });
  const [actions, setupVideoTimeWebViewActions] = useState<VideoTimeActions>();
  return (
    <VideoTimeContext value={{ videoTimeState, setVideoTimeState, setupVideoTimeWebViewActions, ...actions }}>
      {children}
    </VideoTimeContext>
  );
}
