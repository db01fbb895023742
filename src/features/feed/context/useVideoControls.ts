import { useSignalEffect } from "@preact/signals-react";
import { createContext, useContext, useMemo, useState } from "react";
import { useScreenFocus } from "@/core/currentPage/useScreenFocus";

/**
 * Whether a section's video is muted. Call it once in a section and hand the result to both the video and its
 * button: every caller has a state of its own.
 */
export function useVideoControls({ sectionId }: { sectionId: string | undefined }) {
  const isFocused = useScreenFocus();
  const [videoMuted, setVideoMuted] = useState(true);
  const [lastSectionId, setLastSectionId] = useState(sectionId);

  // While rendering, so that a list's reused row never starts the next section's video with sound.
  if (sectionId && sectionId !== lastSectionId) {
    setLastSectionId(sectionId);
    setVideoMuted(true);
  }
  useSignalEffect(() => {
    if (!isFocused.value) setVideoMuted(true);
  });

  return useMemo(() => ({ videoMuted, toggleMute: () => setVideoMuted((muted) => !muted) }), [videoMuted]);
}

/** Those of the surrounding section, which its video and the button in its header share. */
export const VideoControlsContext = createContext({ videoMuted: true, toggleMute: () => {} });
export const useSectionVideoControls = () => useContext(VideoControlsContext);
