import type { ReactNode } from "react";
import { Platform, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { GestureHandlerRootView } from "react-native-gesture-handler";
import { FullWindowOverlay } from "react-native-screens";

interface Props {
  children?: ReactNode;
  /** Lets every touch through, also those on the children. */
  disableInteractions?: boolean;
  /** On iOS: stay within the parent instead of lying above every screen. */
  disableNativeOverlayView?: boolean;
  /** Keeps VoiceOver inside. Default: unless every touch goes through. */
  isModal?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A layer over everything else that takes touches only where its children are. */
export function OverlayView({
  children,
  disableInteractions = false,
  disableNativeOverlayView = false,
  isModal = !disableInteractions,
  style,
  testID,
}: Props) {
  const layer = {
    testID,
    pointerEvents: disableInteractions ? "none" : "box-none",
    style: [StyleSheet.absoluteFill, style],
  } as const;

  if (Platform.OS !== "ios" || disableNativeOverlayView) return <View {...layer}>{children}</View>;
  // iOS shows some screens in a controller of their own, above every view of the app. The window's overlay lies
  // over those too, outside the app's gesture root.
  return (
    <FullWindowOverlay unstable_accessibilityContainerViewIsModal={isModal}>
      <GestureHandlerRootView {...layer}>{children}</GestureHandlerRootView>
    </FullWindowOverlay>
  );
}
