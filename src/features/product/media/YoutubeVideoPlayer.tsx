import { useEffect, useRef, useState } from "react";
import { getWebviewUserAgent } from "@/analytics/payload/userAgent";
import { currentLanguageTag } from "@/core/i18n/translator";
import { useActions, useConst } from "@/core/state/hooks";
import { LivePage, type LivePageHandle, type PageMessage } from "@/platform/webPage/LivePage";
import { Box } from "@/shared/components/box/Box";
import { FastImage } from "@/shared/components/images/FastImage";
import {
  getYouTubeVideoId,
  MAIN_SCRIPT,
  PLAYER_FUNCTIONS,
  PlayerState,
  YOUTUBE_ASPECT_RATIO,
} from "./youTubePage";

interface Props {
  /** The merchant's link. */
  source: string;
  /** Its address. */
  previewImageSource?: string | null;
  controls: boolean;
  paused: boolean;
  onPressPlay: () => void;
  onPressPause: () => void;
}

/** A video that lies with YouTube. Shows nothing for a link without a video, or when the player fails. */
export function YoutubeVideoPlayer({ source, ...player }: Props) {
  const videoId = getYouTubeVideoId(source);
  return videoId ? <Player key={videoId} {...player} videoId={videoId} /> : null;
}

function Player({
  videoId,
  previewImageSource,
  controls,
  paused,
  onPressPlay,
  onPressPause,
}: Omit<Props, "source"> & { videoId: string }) {
  const page = useRef<LivePageHandle>(null);
  const [status, setStatus] = useState<"loading" | "ready" | "failed">("loading");
  const html = useConst(() => MAIN_SCRIPT({ videoId, controls, cc_lang_pref: currentLanguageTag }));

  useEffect(() => {
    if (status !== "ready") return;
    if (paused) return page.current?.run(PLAYER_FUNCTIONS.pauseVideo);
    page.current?.run(PLAYER_FUNCTIONS.muteVideo);
    page.current?.run(PLAYER_FUNCTIONS.playVideo);
  }, [status, paused]);

  const { send } = useActions(() => ({
    hear({ data }: PageMessage) {
      const { eventType, data: state } = parse(data);
      if (eventType === "playerReady") setStatus("ready");
      if (eventType === "playerError") setStatus("failed");
      if (eventType !== "playerStateChange") return;
      // What the app itself has asked for is no wish of the user.
      if (state === PlayerState.PLAYING && paused) onPressPlay();
      if (state === PlayerState.PAUSED && !paused) onPressPause();
    },
  }));

  if (status === "failed") return null;
  return (
    <Box width="100%" style={{ aspectRatio: YOUTUBE_ASPECT_RATIO }}>
      {status === "loading" && previewImageSource && (
        <FastImage source={{ uri: previewImageSource }} style={filling} />
      )}
      <Box style={filling} opacity={0.99}>
        <LivePage
          ref={page}
          testID="YoutubePlayer"
          source={{ html }}
          applicationName={getWebviewUserAgent()}
          origins={["*"]}
          shouldOpen={(url) => url === "about:blank"}
          backgroundColor="transparent"
          scrollEnabled={false}
          onMessage={send.hear}
          onError={() => setStatus("failed")}
        />
      </Box>
    </Box>
  );
}

const filling = { position: "absolute", top: 0, right: 0, bottom: 0, left: 0 } as const;

function parse(text: string): { eventType?: string; data?: unknown } {
  try {
    return JSON.parse(text) ?? {};
  } catch {
    return {};
  }
}
