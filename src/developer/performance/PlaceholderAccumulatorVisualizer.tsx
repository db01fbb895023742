import type { ReadonlySignal } from "@preact/signals-react";
import { useEffect, useState } from "react";
import { useCurrentPageData } from "@/core/currentPage/context";
import { usePagePerformance } from "@/observability/pages/pagePerformance";
import type { PlaceholderCoverage } from "@/observability/screens/debugViews";
import { Box } from "@/shared/components/box/Box";
import { Text } from "@/shared/components/text/Text";

interface AccumulatorState extends PlaceholderCoverage {
  pageViewUuid?: string;
  /** Milliseconds, like the next one. */
  timeToInteractive: number | null;
  networkCompleteTime: number | null;
  isNetworkComplete: boolean;
  isBackNavigation: boolean;
  isBackgrounded: boolean;
}

/** Shows how much of the screen placeholders cover, next to the page's timings. */
export function PlaceholderAccumulatorVisualizer({ state }: { state: AccumulatorState }) {
  const { getPageType } = usePagePerformance();
  const { pageViewUuid, placeholderRatio } = state;
  const [highest, setHighest] = useState({ pageViewUuid, ratio: placeholderRatio });
  const isSamePage = highest.pageViewUuid === pageViewUuid;
  const ratio = isSamePage ? Math.max(highest.ratio, placeholderRatio) : placeholderRatio;
  if (!isSamePage || ratio !== highest.ratio) setHighest({ pageViewUuid, ratio });

  const pageType = (pageViewUuid && getPageType(pageViewUuid)) || "Unknown";
  return (
    <Box
      backgroundColor="bg-fill-secondary"
      borderRadius="radius-8"
      minWidth={140}
      opacity={0.9}
      padding="space-8"
      pointerEvents="none"
      position="absolute"
      left={16}
      top={16}
      zIndex={9999}
    >
      <Text variant="captionBold" color="text" textAlign="center">
        {"Performance Debug"}
      </Text>
      <Box marginTop="space-4">
        {[...linesOf(state, ratio), `Page Type: ${pageType}`].map((line) => (
          <Text key={line} variant="caption">
            {line}
          </Text>
        ))}
      </Box>
    </Box>
  );
}

function linesOf(state: AccumulatorState, highestRatio: number) {
  const missing = state.isBackNavigation ? "🔙" : state.isBackgrounded ? "⏸\uFE0F" : "Not yet";
  const { timeToInteractive, networkCompleteTime } = state;
  const interactive = timeToInteractive === 0 ? "Immediate" : timeToInteractive && `${timeToInteractive}ms`;
  return [
    `Placeholders: ${state.isMajorityPlaceholders ? "🔴 Majority" : "🟢 Minority"}`,
    `Max Coverage: ${(highestRatio * 100).toFixed(1)}%`,
    `Count: ${state.placeholderCount}`,
    `Time to Interactive: ${interactive ?? missing}`,
    `Network: ${state.isNetworkComplete ? "🟢 Idle" : "🔴 Loading"}`,
    `Network Complete: ${networkCompleteTime === null ? missing : `${networkCompleteTime}ms`}`,
    `Page UUID: ${state.pageViewUuid?.slice(-8) || "None"}`,
  ];
}

interface Props {
  coverage: ReadonlySignal<PlaceholderCoverage>;
}

/** The same for the accumulator around the current screen. */
export function PlaceholderReport({ coverage }: Props) {
  const pageViewUuid = useCurrentPageData().pageViewUuidSignal.value;
  const page = usePagePerformance();
  const [, setTick] = useState(0);

  // The page's timings change without telling.
  useEffect(() => {
    const interval = setInterval(() => setTick((tick) => tick + 1), 500);
    return () => clearInterval(interval);
  }, []);

  return (
    <PlaceholderAccumulatorVisualizer
      state={{
        ...coverage.value,
        pageViewUuid,
        timeToInteractive: page.getInteractiveTime(pageViewUuid),
        networkCompleteTime: page.getNetworkCompleteTime(pageViewUuid),
        isNetworkComplete: page.isPageNetworkComplete(pageViewUuid),
        isBackNavigation: page.isPageBackNavigation(pageViewUuid),
        isBackgrounded: page.isPageBackgrounded(pageViewUuid),
      }}
    />
  );
}
