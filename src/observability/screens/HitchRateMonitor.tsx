import { type Ref, useCallback, useEffect, useImperativeHandle } from "react";
import { type FrameInfo, useFrameCallback, useSharedValue } from "react-native-reanimated";
import { scheduleOnRN, scheduleOnUI } from "react-native-worklets";
import { useActions } from "@/core/state/hooks";

export interface HitchRateMonitorHandle {
  /** Reports the open measuring window at once. */
  flush: () => void;
}

interface Props {
  ref?: Ref<HitchRateMonitorHandle>;
  enabled: boolean;
  /** The length of a measuring window in seconds. */
  interval: number;
  onMetrics: (sample: { rateMsPerSecond: number }) => void;
}

const FRAME_MILLIS = 1000 / 60;
/** A longer pause is no hitch: the app was in the background. */
const LONGEST_HITCH_MILLIS = 3000;

/** Measures, on the UI thread, for how many milliseconds of each second the screen stood still. */
export function HitchRateMonitor({ ref, enabled, interval, onMetrics }: Props) {
  const { reportRate } = useActions(() => ({
    reportRate: (hitchMillis: number, millis: number) =>
      onMetrics({ rateMsPerSecond: (hitchMillis / millis) * 1000 }),
  })).send;
  const measured = useSharedValue({ hitchMillis: 0, millis: 0 });

  const report = useCallback(() => {
    "worklet";
    const { hitchMillis, millis } = measured.value;
    measured.value = { hitchMillis: 0, millis: 0 };
    if (millis > 0) scheduleOnRN(reportRate, hitchMillis, millis);
  }, [measured, reportRate]);

  const onFrame = useCallback(
    ({ timeSincePreviousFrame }: FrameInfo) => {
      "worklet";
      const frame = timeSincePreviousFrame ?? 0;
      if (frame > LONGEST_HITCH_MILLIS) return;
      const { hitchMillis, millis } = measured.value;
      // Frames come a little early or late without anybody seeing it.
      const hitch = frame > FRAME_MILLIS * 1.5 ? frame - FRAME_MILLIS : 0;
      measured.value = { hitchMillis: hitchMillis + hitch, millis: millis + frame };
      if (millis + frame >= interval * 1000) report();
    },
    [measured, interval, report],
  );

  const { setActive } = useFrameCallback(onFrame, false);
  useEffect(() => setActive(enabled), [enabled, setActive]);
  useImperativeHandle(ref, () => ({ flush: () => scheduleOnUI(report) }), [report]);

  return null;
}
