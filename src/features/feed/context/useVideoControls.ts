import { createContext, useContext, useEffect, useState } from "react";
import { useIsScreenFocused } from "@/core/currentPage/useIsScreenFocused";

/**
 * Whether a section's video is muted. Call it once in a section and hand the result to both the video and its
 * button: every caller has a state of its own.
 */
export function useVideoControls({ sectionId }: { sectionId: string | undefined }) {
  const isFocused = useIsScreenFocused();
  const [videoMuted, setVideoMuted] = useState(true);
  const [lastSectionId, setLastSectionId] = useState(sectionId);

  // While rendering, so that a list's reused row never starts the next section's video with sound.
  if (sectionId && sectionId !== lastSectionId) {
    setLastSectionId(sectionId);
    setVideoMuted(true);
  }
  useEffect(() => {
    if (!isFocused) setVideoMuted(true);
  }, [isFocused]);

  return { videoMuted, toggleMute: () => setVideoMuted((muted) => !muted) };
}

/** Those of the surrounding section, which its video and the button in its header share. */
export const VideoControlsContext = createContext({ videoMuted: true, toggleMute: () => {} });
export const useSectionVideoControls = () => useContext(VideoControlsContext);
