import type { ReadonlySignal } from "@preact/signals-react";
import type { ComponentType } from "react";

/** How much of the window skeleton placeholders cover. */
export interface PlaceholderCoverage {
  /** From 0 to 1. */
  placeholderRatio: number;
  isMajorityPlaceholders: boolean;
  placeholderCount: number;
}

/**
 * What measured screens draw over themselves for developers. The developer tools fill this in when the app
 * starts; each view decides for itself whether it shows.
 */
export const debugViews: {
  TimeToInteractive?: ComponentType;
  /** Renders along with the screen. */
  Updates?: ComponentType;
  Placeholders?: ComponentType<{ coverage: ReadonlySignal<PlaceholderCoverage> }>;
} = {};
