import { Image, type Photo, Text } from "@app/minis-sdk";
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";

/** The frame of a photo that is to become an outfit. */
export const IMAGE_CONTAINER_STYLES = {
  width: "80%",
  aspectRatio: 0.65,
  borderRadius: 20,
  overflow: "hidden",
  marginBottom: 20,
} as const;

const entrance = { duration: 600, easing: Easing.bezier(0.22, 1, 0.36, 1) };

interface Props {
  capturedImage?: Pick<Photo, "path">;
  message?: string;
}

export function ProcessingUI({ capturedImage, message = "Removing Background..." }: Props) {
  const progress = useSharedValue(0);
  useEffect(() => {
    progress.set(withTiming(1, entrance));
  }, [progress]);
  const look = useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform: [{ scale: 0.98 + 0.02 * progress.get() }],
  }));
  return (
    <View style={styles.container}>
      <Animated.View style={[styles.column, look]}>
        <View style={[IMAGE_CONTAINER_STYLES, styles.frame]}>
          {capturedImage && <Image source={{ uri: capturedImage.path }} style={styles.photo} />}
        </View>
        <View style={styles.status} accessibilityLiveRegion="polite">
          <Text
            variant="bodyLarge"
            color="text-fixed-light"
            fontSize={16}
            fontWeight="500"
            textAlign="center"
          >
            {message}
          </Text>
        </View>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  // Below the way back.
  container: { flex: 1, alignItems: "center", justifyContent: "center", marginTop: 10, paddingTop: 44 },
  column: { width: "100%", height: "100%", alignItems: "center", justifyContent: "center" },
  frame: { flexShrink: 1, backgroundColor: "#FFFFFF" },
  photo: { width: "100%", height: "100%", borderRadius: 20 },
  status: { width: "80%", minHeight: 48, marginTop: 20, alignItems: "center", justifyContent: "center" },
});
