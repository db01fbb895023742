import { Image, Text, useMinisDimensions } from "@app/minis-sdk";
import { StyleSheet, View } from "react-native";
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { useCutOut } from "../analysis/cutOut";
import type { SkinAnalysisResult } from "../types";
import { SkinTypeIcon } from "./SkinTypeIcon";

interface Props {
  imageUri: string;
  result: SkinAnalysisResult;
}

/** Who it is about, and what skin they have. */
export function ProfileCard({ imageUri, result }: Props) {
  const { width } = useMinisDimensions();
  return (
    <View style={styles.card}>
      <View style={styles.photo}>
        <Image
          source={{ uri: imageUri }}
          accessible
          accessibilityLabel="Your photo"
          style={StyleSheet.absoluteFill}
        />
        <CutOut imageUri={imageUri} />
      </View>
      <SkinTypeIcon skinType={result.skinType} />
      <Text
        textAlign="center"
        fontSize={16}
        lineHeight={22}
        style={[styles.description, { maxWidth: width * 0.85 }]}
      >
        {result.shortDescription}
      </Text>
    </View>
  );
}

/** Takes the place of what was behind the user, if it is there in time. */
function CutOut({ imageUri }: Pick<Props, "imageUri">) {
  const cutOut = useCutOut(imageUri);
  const opacity = useSharedValue(0);
  const fade = useAnimatedStyle(() => ({ opacity: opacity.value }));
  if (!cutOut) return null;
  return (
    <Animated.View style={[StyleSheet.absoluteFill, styles.backdrop, fade]}>
      <Image
        source={{ uri: cutOut }}
        style={StyleSheet.absoluteFill}
        onLoad={() => {
          opacity.value = withTiming(1, { duration: 400 });
        }}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: {
    alignItems: "center",
    marginHorizontal: 16,
    paddingTop: 24,
    paddingBottom: 24,
    paddingHorizontal: 16,
    borderRadius: 24,
    backgroundColor: "#FFFBF8",
  },
  photo: {
    width: 150,
    height: 150,
    marginBottom: 16,
    borderRadius: 37,
    borderWidth: 4,
    borderColor: "#FFFFFF",
    backgroundColor: "#E4D6FB",
    overflow: "hidden",
    transform: [{ rotate: "-5deg" }],
  },
  backdrop: { backgroundColor: "#D9C8F7" },
  description: { color: "#4A4A4A" },
});
