import { useCallback, useEffect, useState } from "react";
import { StyleSheet } from "react-native";
import { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { hideFromAccessibility } from "@/core/lib/hideFromAccessibility";
import { ElevatedBox } from "@/shared/components/box/ElevatedBox";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { PackagePicture } from "@/shop/orders/PackagePicture";

const SIZE = 56;
const APPEARANCE = { duration: 250 };

interface Options {
  /** From which on it shows. Each step is twice as near, from the whole earth at 0. */
  zoomThreshold: number;
}

/** For a map that is zoomed in on a package: shows the package itself there, in place of a dot. */
export function useLargeZoomedMarker({ zoomThreshold }: Options) {
  const [isLargeMarkerVisible, setVisible] = useState(false);
  const onMapRegionChange = useCallback(
    (span: number) => setVisible(Math.log2(360 / span) >= zoomThreshold),
    [zoomThreshold],
  );
  return {
    isLargeMarkerVisible,
    largeZoomedMarker: <LargeZoomedMarker isVisible={isLargeMarkerVisible} />,
    onMapRegionChange,
  };
}

function LargeZoomedMarker({ isVisible }: { isVisible: boolean }) {
  const shown = useSharedValue(0);
  useEffect(() => shown.set(withTiming(isVisible ? 1 : 0, APPEARANCE)), [isVisible, shown]);
  const style = useAnimatedStyle(() => ({ opacity: shown.get(), transform: [{ scale: shown.get() }] }));
  return (
    <ReanimatedBox
      style={[StyleSheet.absoluteFill, style]}
      alignItems="center"
      justifyContent="center"
      pointerEvents="none"
      testID="LargeZoomedMarker"
      {...hideFromAccessibility(!isVisible)}
    >
      <ElevatedBox shadow="s" padding="space-4" borderRadius="radius-max">
        <PackagePicture size={SIZE} borderRadius="radius-max" />
      </ElevatedBox>
    </ReanimatedBox>
  );
}
