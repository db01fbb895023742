/*
 * A button that slides up and fades in when `visible` turns true, and goes the other way when it
 * turns false. A press is reported before `onPress` runs. The ref `wasVisible` holds what the last
 * effect acted on: it decides whether an animation has to start and whether there is anything to
 * draw.
 */
import { Text, Touchable, useReportInteraction } from "@app/minis-sdk";
import { useEffect, useRef } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { SpotifyIcon } from "./SpotifyIcon";

interface Props {
  onPress: () => void;
  visible: boolean;
}

const HIDDEN_OFFSET = 50;
const CLICKED = "connect_spotify_button_clicked";

/** Slides in at the screen's lower end. */
export function ConnectSpotifyButton({ onPress, visible }: Props) {
  const reportInteraction = useReportInteraction();
  const opacity = useSharedValue(0);
  const offset = useSharedValue(HIDDEN_OFFSET);
  const wasVisible = useRef(false);
  useEffect(() => {
    // A button that starts hidden matches the ref, so nothing moves; one that starts visible
    // differs from it and slides in.
    if (visible === wasVisible.current) return;
    wasVisible.current = visible;
    opacity.set(withTiming(visible ? 1 : 0, { duration: visible ? 500 : 400 }));
    offset.set(withTiming(visible ? 0 : HIDDEN_OFFSET, { duration: visible ? 600 : 500 }));
  }, [visible, opacity, offset]);
  const style = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [{ translateY: offset.get() }],
  }));

  const press = () => {
    reportInteraction({ interactionType: CLICKED, interactionValue: CLICKED });
    onPress();
  };
  // When `visible` turns false the effect hasn't run yet and the ref is still true, so the view
  // stays to fade out.
  if (!visible && !wasVisible.current) return null;
  // The row is wider than the button: `box-none` lets touches beside it through, and `none` stops
  // presses while it fades.
  return (
    <Animated.View style={[styles.row, style]} pointerEvents={visible ? "box-none" : "none"}>
      <Touchable style={styles.button} onPress={press}>
        <View style={styles.content}>
          <SpotifyIcon size={22} />
          <Text
            variant="buttonLarge"
            color="text-fixed-light"
            textAlign="center"
            fontSize={16}
            lineHeight={20}
            fontWeight="500"
            letterSpacing={0.15}
          >
            Connect Spotify
          </Text>
        </View>
      </Touchable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: {
    position: "absolute",
    bottom: 0,
    width: "100%",
    alignItems: "center",
    paddingHorizontal: "2%",
    paddingBottom: "8%",
    zIndex: 15,
  },
  button: { width: "95%", paddingVertical: "3%", borderRadius: 12, backgroundColor: "#3DB74D" },
  content: { flexDirection: "row", alignItems: "center", justifyContent: "center", gap: 8 },
});
