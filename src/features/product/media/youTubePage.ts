// The page in which a video from YouTube plays: the app writes it itself, around the player that YouTube publishes.

/** Width over height. */
export const YOUTUBE_ASPECT_RATIO = 16 / 9;

const API = "https://www.youtube.com/iframe_api";
const APP_LINKS = /youtube:\/\/|https?:\/\/youtu\.be\/|http:\/\/y2u\.be\//;

/** The player's states. */
export const PlayerState = { ENDED: 0, PLAYING: 1, PAUSED: 2 } as const;

const withoutParameters = (text: string) => text.split(text.includes("?") ? "?" : "/")[0];

export function getYouTubeVideoId(url: string): string | undefined {
  const id =
    withoutParameters(url.split(APP_LINKS)[1] ?? "") ||
    url.split("watch?v=")[1]?.split("&")[0] ||
    withoutParameters(url.split("/embed/")[1] ?? "");
  return id || undefined;
}

/** Each ends with a value that the phone can hand over. */
export const PLAYER_FUNCTIONS = {
  playVideo: "player.playVideo(); true;",
  pauseVideo: "player.pauseVideo(); true;",
  muteVideo: "player.mute(); true;",
  unMuteVideo: "player.unMute(); true;",
  /** From 0 to 100. */
  setVolume: (volume: number) => `player.setVolume(${volume}); true;`,
};

interface PageOptions {
  videoId: string;
  controls: boolean;
  /** Of the captions. */
  cc_lang_pref: string;
}

/** Text from a merchant's link can't leave its quotes, nor end the script. */
const quoted = (value: unknown) => JSON.stringify(value).replaceAll("<", "\\u003c");

export const MAIN_SCRIPT = ({ videoId, controls, cc_lang_pref }: PageOptions) => `<!DOCTYPE html>
<html>
<head>
<meta name="viewport" content="width=device-width, initial-scale=1.0, maximum-scale=1">
<style>
body { margin: 0; }
.container { position: relative; width: 100%; padding-bottom: 56.25%; }
#player { position: absolute; top: 0; left: 0; width: 100%; height: 100%; }
</style>
</head>
<body>
<div class="container"><div id="player"></div></div>
<script>
const tell = (eventType, data) => window.ReactNativeWebView.postMessage(JSON.stringify({ eventType, data }));
const api = document.createElement("script");
api.src = "${API}";
const first = document.getElementsByTagName("script")[0];
first.parentNode.insertBefore(api, first);
var player;
function onYouTubeIframeAPIReady() {
  player = new YT.Player("player", {
    width: "1000",
    height: "1000",
    videoId: ${quoted(videoId)},
    playerVars: {
      playsinline: 1,
      color: "white",
      loop: 1,
      controls: ${controls ? 1 : 0},
      cc_lang_pref: ${quoted(cc_lang_pref)},
      cc_load_policy: 0,
      fs: 1,
      modestbranding: 1,
      rel: 0,
    },
    events: {
      onReady: () => tell("playerReady"),
      onError: () => tell("playerError"),
      onStateChange: ({ data }) => {
        tell("playerStateChange", data);
        // Else it ends with other people's videos.
        if (data === ${PlayerState.ENDED}) player.stopVideo();
      },
    },
  });
}
document.addEventListener("fullscreenchange", () => tell("fullScreenChange", !!document.fullscreenElement));
</script>
</body>
</html>`;
