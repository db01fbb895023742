import { memo, useEffect, useState } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { interpolate, useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { scheduleOnRN } from "react-native-worklets";
import { EXIT_EASING, INCOMING_EASING } from "@/core/theme/motion";
import { useFocusInside } from "@/platform/coverage";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { AppStatusBar } from "@/shared/components/theme/AppStatusBar";
import type { KeptWebView } from "@/shop/storefront/storefrontWebViews";
import { OffscreenRenderer } from "./OffscreenRenderer";
import { StorefrontWebviewComponent } from "./StorefrontWebviewComponent";

interface Props extends KeptWebView {
  onClose: (id: string) => void;
  onDidDismiss: (id: string) => void;
}

const DURATION = 300;

/** One store's page, which slides over the app and goes on running below it. */
export const StorefrontWebViewLayer = memo(function StorefrontWebViewLayer({
  id,
  params,
  isVisible,
  isPreloaded,
  load,
  onClose,
  onDidDismiss,
}: Props) {
  const { top } = useSafeAreaInsets();
  const height = useSharedValue(useWindowDimensions().height);
  const progress = useSharedValue(0);
  const [hasLeft, setHasLeft] = useState(!isVisible);

  useEffect(() => {
    if (isVisible) {
      setHasLeft(false);
      progress.set(withTiming(1, { duration: DURATION, easing: INCOMING_EASING }));
      return;
    }
    const leave = () => {
      setHasLeft(true);
      onDidDismiss(id);
    };
    const slideOut = { duration: DURATION, easing: EXIT_EASING };
    progress.set(
      withTiming(0, slideOut, (isAtEnd) => {
        "worklet";
        if (isAtEnd) scheduleOnRN(leave);
      }),
    );
  }, [isVisible, id, onDidDismiss, progress]);

  const place = useAnimatedStyle(() => ({
    opacity: progress.get() === 0 ? 0 : 1,
    transform: [{ translateY: interpolate(progress.get(), [0, 1], [height.get(), 0]) }],
  }));

  return (
    <ReanimatedBox
      testID={`webview-${params.uri}`}
      backgroundColor="bg-fill"
      pointerEvents={isVisible ? "auto" : "none"}
      onLayout={({ nativeEvent }) => height.set(Math.ceil(nativeEvent.layout.height))}
      style={[StyleSheet.absoluteFill, { paddingTop: top }, place]}
    >
      {isVisible && <Arrival name={params.rezeName} />}
      <OffscreenRenderer enabled={hasLeft && !isVisible}>
        <StorefrontWebviewComponent
          key={load}
          {...params}
          storefrontUrl={params.uri}
          isPreloaded={isPreloaded}
          isPresented={isVisible}
          onClose={() => onClose(id)}
        />
      </OffscreenRenderer>
    </ReanimatedBox>
  );
});

/** The page was there before it was shown: this brings the focus to it, and the status bar's colour. */
const Arrival = ({ name }: { name: string }) => (
  <>
    <AppStatusBar />
    <View ref={useFocusInside()} accessible accessibilityLabel={name} tabIndex={-1} style={styles.arrival} />
  </>
);

const styles = StyleSheet.create({ arrival: { position: "absolute", height: 1, outlineWidth: 0 } });
