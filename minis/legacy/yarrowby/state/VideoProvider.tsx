import { type MinisParams, useMinisParams } from "@app/minis-legacy-sdk";
import { type ReactNode, useState } from "react";
import type { WebViewActions } from "../player/WebViewActions";
import { DEVELOPER_ENABLE_VOD } from "./constants";
import { createShowContext, type MergeState, useMergedState } from "./showState";

interface PlayedState {
  isPlaying: boolean;
  /** It has played before. */
  alreadyPlayed: boolean;
  error?: unknown;
}
type VideoState = PlayedState & {
  /** The recording to play. Without one it is the live show. */
  vodId?: string;
};
type VideoActions = Pick<WebViewActions, "setIsPlaying">;

interface VideoContextValue extends Partial<VideoActions> {
  videoState: VideoState;
  setVideoState: MergeState<PlayedState>;
  setupVideoWebViewActions: (actions: VideoActions) => void;
}

const [VideoContext, useVideoContext] = createShowContext<VideoContextValue>("Video");

export { useVideoContext };

export function VideoProvider({ children }: { children: ReactNode }) {
  const [played, setVideoState] = useMergedState<PlayedState>({ isPlaying: false, alreadyPlayed: false });
  const [actions, setupVideoWebViewActions] = useState<VideoActions>();
  const videoState = { ...played, vodId: vodIdOf(useMinisParams()) };
  return (
    <VideoContext value={{ videoState, setVideoState, setupVideoWebViewActions, ...actions }}>
      {children}
    </VideoContext>
  );
}

function vodIdOf({ entryPoint, entryPointParams }: MinisParams) {
  // A friend's link has no way in. It names a recording, and nothing where the live show was shared.
  const isRecording =
    !entryPoint || entryPoint.type === "VIDEO_COLLECTION" || entryPoint.type === "VIDEO_COLLECTION_V2";
  if (!isRecording && !DEVELOPER_ENABLE_VOD) return undefined;
  return entryPointParams?.externalID ?? entryPoint?.collectionItems?.[0]?.externalId ?? undefined;
}
