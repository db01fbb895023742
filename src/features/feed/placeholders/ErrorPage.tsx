import type { ReadonlySignal } from "@preact/signals-react";
import { useEffect } from "react";
import { useWindowDimensions } from "react-native";
import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import { useActions } from "@/core/state/hooks";
import { useFeed } from "@/features/feed/context/FeedContext";
import { Box, type BoxProps } from "@/shared/components/box/Box";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";

interface ErrorPageProps extends BoxProps {
  /** Tries again. */
  onCTAPress?: () => void;
  /** As high as its texts, instead of most of the window. */
  autoHeight?: boolean;
  feedId?: ReadonlySignal<string | undefined>;
}

/** In the place of a feed that failed or has nothing to show. As wide as the feed, which has no margins. */
export function ErrorPage({ onCTAPress, autoHeight = false, feedId, ...props }: ErrorPageProps) {
  const { reportEvent } = useQuillet();
  const { pageType } = useFeed();
  const { height } = useWindowDimensions();

  // An id continues after the feed's name with the version that the user got.
  const feedName = () => feedId?.peek()?.split("/")[0];
  const { send } = useActions(() => ({
    reportShown: () =>
      reportEvent({
        type: "interaction",
        interactionType: InteractionType.FeedErrorViewShown,
        uiComponentId: feedName(),
      }),
  }));
  // biome-ignore lint/correctness/useExhaustiveDependencies: another feed's error is another sight.
  useEffect(() => send.reportShown(), [send, feedId]);

  const reportRetry = () =>
    reportEvent({
      type: "interaction",
      interactionType: InteractionType.FeedErrorViewTryAgainTapped,
      pageType,
      uiComponentId: feedName(),
    });
  return (
    <Box {...(autoHeight ? { height: "auto", paddingTop: "space-64" } : { height: 0.7 * height })} {...props}>
      <QueryErrorView refetch={onCTAPress} onRetryPress={reportRetry} />
    </Box>
  );
}
