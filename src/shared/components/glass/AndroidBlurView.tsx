import type { ReactNode } from "react";
import { PixelRatio, Platform, View } from "react-native";

/** Android draws blurred views from version 12 on. */
export const BLUR_SUPPORTED = Platform.OS !== "android" || Platform.Version >= 31;

interface AndroidBlurViewProps {
  /** In the screen's own pixels; default 130. */
  radius?: number;
  children?: ReactNode;
}

/** Blurs its children, where iOS would lay a blur over them. Without `BLUR_SUPPORTED` they stay sharp. */
export const AndroidBlurView = ({ radius = 130, children }: AndroidBlurViewProps) => (
  <View style={{ filter: `blur(${radius / PixelRatio.get()}px)` }}>{children}</View>
);
