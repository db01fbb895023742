import { VideoView, type VideoViewProps } from "expo-video";
import { StyleSheet } from "react-native";

/** Draws a player's video as large as its parent, without controls. */
export const FillingVideo = ({ style, ...props }: VideoViewProps) => (
  <VideoView nativeControls={false} contentFit="cover" {...props} style={[styles.filling, style]} />
);

const styles = StyleSheet.create({
  // Browsers give videos a size of their own.
  filling: { ...StyleSheet.absoluteFill, width: "100%", height: "100%" },
});
