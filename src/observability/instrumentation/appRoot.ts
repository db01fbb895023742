import { useEffect } from "react";
import { useOnAppStateChange } from "@/platform/appState";
import { garbageCollector } from "@/platform/performance";
import { mark } from "@/platform/performance/timeline";
import { markContentAppeared } from "../startupMarks";
import { pauseEngagement, resumeEngagement } from "./shownScreen";

// What the app's root and its boot call.

/** The root's first commit is the first content, and time in the background is no use of a screen. */
export function useObservabilityAppStateChanged() {
  useEffect(markContentAppeared, []);
  useOnAppStateChange((appState) => (appState === "active" ? resumeEngagement() : pauseEngagement()));
}

export const profileMarkUserContextReady = () => mark("userContextReady");

/** Fails where the engine does not name its garbage collector. */
export async function getStatsTagsForSetupTrackGCType() {
  const name = garbageCollector();
  if (!name) throw new Error("The garbage collector is unknown");
  return { gc_type: name };
}
