/*
 * Draws an empty page with the film header in its loading form, below the safe area's top. The
 * mute state is the parent's, so a press here also holds for the film that follows.
 */
import { Box, useSafeAreaInsets } from "@app/minis-legacy-sdk";
import { ShoppableVideoHeader } from "@app/minis-legacy-sdk/templates";

interface Props {
  isMuted: boolean;
  onMutePress: () => void;
}

/** In place of a film that isn't known yet. */
export function LoaderCard({ isMuted, onMutePress }: Props) {
  const { top } = useSafeAreaInsets();
  return (
    <Box testID="loader-card" flex={1} style={{ paddingTop: top, backgroundColor: "rgba(90, 90, 90, 0.5)" }}>
      <ShoppableVideoHeader loading isMuted={isMuted} onMutePress={onMutePress} />
    </Box>
  );
}
