import {
  SheetCloseButton,
  Spinner,
  Text,
  Touchable,
  useCaptureRefScreenshot,
  useErrorToast,
  useShare,
} from "@app/minis-sdk";
import { useRef, useState } from "react";
import { Dimensions, type HostInstance, Platform, StyleSheet, View } from "react-native";
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { TrimmedOutfitImage } from "../cutout/TrimmedOutfitImage";
import { formatFullDate, getDayName } from "../outfits/dates";
import type { Outfit } from "../types";
import { TovoLogo } from "./TovoLogo";

const { width, height } = Dimensions.get("window");
const CARD_WIDTH = width * 0.8;
const CARD_HEIGHT = height * 0.5;
const DAY_HEIGHT = 45;
const MARGIN = 10;

interface Props {
  outfit: Outfit & { imageUrl: string };
  onClose: () => void;
}

/** An outfit on a card, as others get it. */
export function OutfitSharePreview({ outfit: { date, imageUrl }, onClose }: Props) {
  const capture = useCaptureRefScreenshot();
  const { share } = useShare();
  const { showErrorToast } = useErrorToast();
  const card = useRef<HostInstance>(null);
  const isRunning = useRef(false);
  const [isSharing, setSharing] = useState(false);
  const opacity = useSharedValue(0);
  const look = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  // A card without its outfit is nothing to share.
  const [show] = useState(() => () => opacity.set(withTiming(1, { duration: 300 })));

  const explain = () =>
    void showErrorToast({ message: "This outfit can’t be shared at the moment. Please try again." });
  function giveUp() {
    explain();
    onClose();
  }

  async function sharePicture() {
    if (isRunning.current) return;
    isRunning.current = true;
    setSharing(true);
    try {
      const url = await capture(card, { scale: 3 });
      await share({ url, title: `My outfit of ${formatFullDate(date)}` });
    } catch (error) {
      console.log("The outfit isn't shared:", error);
      explain();
    } finally {
      isRunning.current = false;
      setSharing(false);
    }
  }

  return (
    <View style={styles.preview}>
      <View style={styles.header}>
        <View style={styles.corner} />
        <View style={styles.indicator} />
        <SheetCloseButton touchDiameter={32} accessibilityLabel="Close" onClose={onClose} />
      </View>
      {/* The card lies over it. */}
      <View style={styles.waiting}>
        <Spinner />
      </View>
      <Animated.View style={[styles.shadow, look]}>
        <View ref={card} collapsable={false} style={styles.card}>
          <Text fontSize={40} lineHeight={50} maxFontSizeMultiplier={1} textAlign="center" style={styles.day}>
            {getDayName(date)}
          </Text>
          <View style={styles.outfit}>
            <TrimmedOutfitImage
              uri={imageUrl}
              onLoad={show}
              onError={giveUp}
              width={CARD_WIDTH - 2 * MARGIN}
              height={CARD_HEIGHT - 2 * MARGIN - DAY_HEIGHT}
            />
          </View>
          <View style={styles.logo}>
            <TovoLogo width={56} />
          </View>
        </View>
      </Animated.View>
      <Animated.View style={[styles.buttons, look]}>
        <Touchable
          accessibilityRole="button"
          accessibilityLabel="Share"
          aria-busy={isSharing}
          onPress={sharePicture}
          style={styles.button}
        >
          {isSharing ? (
            <Spinner dark />
          ) : (
            <Text variant="buttonLarge" color="text-fixed-light" textAlign="center">
              Share
            </Text>
          )}
        </Touchable>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  preview: { borderRadius: 20, overflow: "hidden" },
  header: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingHorizontal: 16,
    paddingBottom: 8,
    marginBottom: 8,
  },
  corner: { width: 32, height: 32 },
  indicator: { width: width * 0.3, height: 5, borderRadius: 3, backgroundColor: "#CCCCCC", opacity: 0.8 },
  waiting: { position: "absolute", left: 0, right: 0, top: CARD_HEIGHT / 2 },
  shadow: {
    alignSelf: "center",
    width: CARD_WIDTH,
    borderRadius: 16,
    backgroundColor: "#FFFFFF",
    ...Platform.select({
      android: { elevation: 18 },
      default: { boxShadow: "0 8px 15px rgba(0, 0, 0, 0.2), 0 20px 30px rgba(0, 0, 0, 0.1)" },
    }),
  },
  card: {
    height: CARD_HEIGHT,
    paddingTop: 10,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: "rgba(0, 0, 0, 0.04)",
    backgroundColor: "#FFFFFF",
  },
  day: { color: "#000000" },
  outfit: { position: "absolute", left: 0, right: 0, top: MARGIN + DAY_HEIGHT, zIndex: 10 },
  logo: { position: "absolute", right: 10, bottom: 10, zIndex: 20 },
  buttons: { alignItems: "center", padding: 15 },
  button: {
    width: width * 0.8,
    minHeight: 44,
    justifyContent: "center",
    marginTop: 20,
    paddingVertical: 10,
    borderRadius: 10,
    backgroundColor: "#5433EB",
  },
});
