import { useSignalEffect } from "@preact/signals-react";
import { useRef } from "react";
import { useCurrentPageData } from "@/core/currentPage/context";
import { type FlagState, useEffectiveFeatureFlagState } from "@/core/flags/flagState";
import { useActions } from "@/core/state/hooks";
import { state } from "@/observability/instrumentation/observability";
import { distribution } from "@/observability/metrics";
import { AcceptedMetric } from "@/observability/metrics/acceptedMetrics";
import { HitchRateMonitor, type HitchRateMonitorHandle } from "@/observability/screens/HitchRateMonitor";

type Attributes = Record<string, unknown>;

/** Reports how smoothly the app draws, page by page. */
export function ContextAwareHitchRateMonitor({ interval = 2 }: { interval?: number }) {
  const monitor = useRef<HitchRateMonitorHandle>(null);
  const { getPageType, getReferralPageType, pageViewUuidSignal } = useCurrentPageData();
  const flags = useEffectiveFeatureFlagState();
  const latest = useRef<Attributes>(undefined);
  /** Of the page that the user has just left, for the window that was open then. */
  const waiting = useRef<Attributes>(undefined);
  const context = useRef<string>(undefined);

  const { send } = useActions(() => ({
    currentAttributes(): Attributes {
      const { screen, interactive, os, app_environment } = state.attributes.peek();
      const attributes = {
        screen,
        interactive,
        pageType: getPageType(),
        referralPageType: getReferralPageType(),
        os,
        app_environment,
        ...flagAttributes(flags),
      };
      const isGiven = ([, value]: [string, unknown]) => value !== undefined && value !== null && value !== "";
      return Object.fromEntries(Object.entries(attributes).filter(isGiven));
    },

    report({ rateMsPerSecond }: { rateMsPerSecond: number }) {
      const attributes = waiting.current ?? send.currentAttributes();
      if (!waiting.current) latest.current = attributes;
      waiting.current = undefined;
      distribution(AcceptedMetric.UIHitchRateMsPerSecond, rateMsPerSecond, attributes);
    },

    follow(current: string) {
      if (context.current !== undefined && context.current !== current) {
        waiting.current = latest.current ?? send.currentAttributes();
        monitor.current?.flush();
      }
      context.current = current;
    },
  }));

  useSignalEffect(() => {
    const { screen } = state.attributes.value;
    const pageView = pageViewUuidSignal.value;
    send.follow([screen, getPageType(), pageView].join("_"));
  });

  return <HitchRateMonitor ref={monitor} enabled interval={interval} onMetrics={send.report} />;
}

function flagAttributes(flags: FlagState | undefined): Attributes {
  const features = (flags?.features ?? []).map((id) => [id, "true"]);
  const experiments = (flags?.experiments ?? []).map((entry) => entry.split("=", 2));
  return Object.fromEntries([...features, ...experiments.filter(([id, variant]) => id && variant)]);
}
