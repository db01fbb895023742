import type { ReactNode } from "react";

export interface Place {
  latitude: number;
  longitude: number;
}

export interface MapMarker {
  id: string;
  place: Place;
  /** Drawn around the place, or where `anchor` puts it. */
  view: ReactNode;
  width: number;
  height: number;
  /** Which point of the view lies on the place, as shares of its size. Default: its middle. */
  anchor?: { x: number; y: number };
  onPress?: () => void;
  accessibilityLabel?: string;
}

export interface PlatformMapProps {
  center: Place;
  /** How much of the earth is in view from left to right, in degrees. */
  span: number;
  markers: readonly MapMarker[];
  isDark: boolean;
  /** Lets the user move and zoom it. */
  isInteractive: boolean;
  /** Hears of the span while the user zooms. */
  onSpanChange?: (span: number) => void;
}
