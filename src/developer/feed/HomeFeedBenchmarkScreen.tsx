/*
 * Shows the built-in home feed in the ordinary feed list and, two seconds after the screen gains
 * focus, lets the scroll benchmark move that list by itself. The list's handle starts out empty
 * here, is passed to the feed as `listRef`, and is read by the benchmark anew on each frame. The
 * figures end up in an alert.
 */
import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useRef } from "react";
import { PageType } from "@/core/currentPage/pageType";
import type { FeedListHandle } from "@/features/feed/context/FeedContext";
import { Feed } from "@/features/feed/list/Feed";
import { BaseLayout } from "@/navigation/chrome/BaseLayout";
import { ScreenHeader } from "@/navigation/chrome/ScreenHeader";
import { useReactivePerformanceMeasurePropsSignal } from "@/observability/screens/usePerformanceMeasureProps";
import { useAlert } from "@/shared/components/alert/useAlert";
import { formatBenchmark, runScrollBenchmark } from "./scrollBenchmark";
import { useStaticHomeFeed } from "./useStaticHomeFeed";

/**
 * In milliseconds from the focus. A handle that is still empty when scrolling starts counts as the
 * list's end, so the run would turn round at once and finish on its second frame.
 */
const START_DELAY = 2000;

/** How fast the home feed's rows are drawn, without a server to wait for. */
export function HomeFeedBenchmarkScreen() {
  const list = useRef<FeedListHandle>(null);
  const { sections, feedId, loading, interactive, error, hasNextPage, loadingMore, ...feed } =
    useStaticHomeFeed();
  const measured = useReactivePerformanceMeasurePropsSignal({ interactive, error, variant: "benchmark" });
  useBenchmark(list);
  return (
    <BaseLayout
      screenName={PageType.HomeFeedBenchmark}
      performanceMeasurePropsSignal={measured}
      renderAfterInteraction={false}
    >
      <ScreenHeader options={{ title: "Home feed benchmark" }} />
      <Feed
        testID="BENCHMARK_FEED_LIST"
        pageType={PageType.HomeFeedBenchmark}
        sections={sections}
        feedId={feedId}
        loading={loading}
        hasNextPage={hasNextPage}
        loadingMore={loadingMore}
        onEndReachedThreshold={2}
        onListLoad={feed.onListLoad}
        scrollY={feed.scrollOffset}
        listRef={list}
      />
    </BaseLayout>
  );
}

/** Runs once. Leaving the screen ends it, and nothing is told of it elsewhere. */
function useBenchmark(list: React.RefObject<FeedListHandle | null>) {
  const { showAlert } = useAlert();
  const hasRun = useRef(false);
  useFocusEffect(
    useCallback(() => {
      // The flag is set at the start and not at the end, so leaving during the delay uses up the
      // run too. Only a new mount gets another.
      if (hasRun.current) return;
      hasRun.current = true;
      // The returned function becomes the effect's cleanup: losing focus cancels the timer and the
      // next frame.
      return runScrollBenchmark(list, {
        startDelay: START_DELAY,
        onComplete: (result) =>
          showAlert({ title: "Benchmark Complete", message: formatBenchmark(result), positiveText: "OK" }),
      });
    }, [list, showAlert]),
  );
}
