import { checkTrustedDomain } from "../trust";
import { FastImage, type FastImageProps, type MediaSource } from "./FastImage";
import { FastImageBox, type FastImageBoxProps } from "./FastImageBox";
import { VideoPlayer, type VideoPlayerProps } from "./VideoPlayer";

// What a mini shows comes from the hosts that its manifest names, or not at all. These draw again once it is trusted.
const isTrusted = (source: MediaSource | null | undefined) =>
  typeof source !== "object" || checkTrustedDomain(source?.uri);

/** A picture. */
export function Image(props: FastImageProps) {
  return isTrusted(props.source) ? <FastImage {...props} /> : null;
}

/** A picture that takes theme tokens, or its placeholder while it has no source. */
export function ImageBox(props: FastImageBoxProps) {
  return isTrusted(props.source) ? <FastImageBox {...props} /> : null;
}

/** A film or a sound. */
export function Video({ poster, ...props }: VideoPlayerProps) {
  const shownPoster = checkTrustedDomain(poster) ? poster : undefined;
  return isTrusted(props.source) ? <VideoPlayer {...props} poster={shownPoster} /> : null;
}
