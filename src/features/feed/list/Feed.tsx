import { type ReadonlySignal, signal } from "@preact/signals-react";
import { NavigationContext, useScrollToTop } from "@react-navigation/native";
import { omit } from "es-toolkit/object/omit";
import { memo, type ReactElement, type RefObject, useCallback, useContext, useMemo, useRef } from "react";
import type { NativeScrollEvent } from "react-native";
import type { SharedValue } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { scheduleOnRN } from "react-native-worklets";
import { VirtualizedTrackingProvider } from "@/analytics/impressions/VirtualizedTrackingProvider";
import type { PageType } from "@/core/currentPage/pageType";
import { useIsScreenFocused } from "@/core/currentPage/useIsScreenFocused";
import type { FeedListHandle } from "@/features/feed/context/FeedContext";
import { FeedProvider } from "@/features/feed/context/FeedProvider";
import { ErrorPage } from "@/features/feed/placeholders/ErrorPage";
import { FeedPlaceholder } from "@/features/feed/placeholders/FeedPlaceholder";
import type { FeedState } from "@/features/feed/query/feedState";
import { ESTIMATED_ITEM_SIZE, getItemType, rowKeyOf, withRowKeys } from "@/features/feed/sections/listKeys";
import type { FeedSection } from "@/features/feed/types";
import { NextPageFooter } from "@/navigation/chrome/NextPageFooter";
import { useBottomTabBarContext } from "@/navigation/tabs/BottomTabBarContext";
import { RecyclingList } from "@/shared/components/recycling-list/RecyclingList";
import type { RecyclingListHandle, RecyclingListProps } from "@/shared/components/recycling-list/types";
import { useInSheet } from "@/shared/components/sheets/sheetContext";
import { Spacing } from "@/shared/components/theme/sizes";
import { FeedRow, type FeedRowLook } from "./FeedRow";
import { SpinnerFooter } from "./SpinnerFooter";
import { useAskAgainNearEnd } from "./useAskAgainNearEnd";

type QueryFields = Partial<Omit<FeedState, "sections" | "loading" | "feedId">>;
type ListProps = Partial<
  Omit<
    RecyclingListProps<FeedSection>,
    | "ref"
    | "data"
    | "pullToRefresh"
    | "onScroll"
    | "onEndReached"
    | "onEndReachedThreshold"
    | "ListFooterComponent"
  >
>;

/** It takes a feed's whole query, and of its other props what the list takes. */
export interface FeedProps extends QueryFields, ListProps, FeedRowLook {
  pageType: PageType;
  sections: ReadonlySignal<readonly FeedSection[]>;
  loading: ReadonlySignal<boolean>;
  feedId: ReadonlySignal<string | undefined>;
  /** A pull brings fresh sections, and so does the error's button. */
  onRefresh?: () => void;
  refreshing?: ReadonlySignal<boolean>;
  /** Near the end: for the next page. The list asks for one more only after the promise, if it gets one. */
  onEndReached?: () => unknown;
  /** How near that is, in heights of the list. */
  onEndReachedThreshold?: number;
  onListLoad?: () => void;
  /** Shows that the next page loads. */
  ListFooterComponent?: ReactElement;

  loadingComponent?: ReactElement;
  /** When nothing came. */
  errorComponent?: ReactElement;
  /** Then nothing stands there. */
  hideEmptyState?: boolean;
  /** Above the sections, also while there are none. */
  headerComponent?: ReactElement;

  /** Above the header, in points. */
  containerTopPadding?: number;
  removeHeaderPadding?: boolean;
  removeFooterPadding?: boolean;
  spinnerColor?: string;
  /** Moves the spinner of a pull below what lies over the list, in points. */
  spinnerTopOffset?: number;

  listRef?: RefObject<FeedListHandle | null>;
  /** Gets how far the list is scrolled. */
  scrollY?: SharedValue<number>;
  atBottom?: SharedValue<boolean>;
  onScroll?: (event: NativeScrollEvent) => void;
  /** Cards are as high as the screen allows. */
  dynamicHeightsEnabled?: boolean;
}

const Row = memo(FeedRow);
const never = signal(false);

/** The list behind every screen that shows a server-driven feed. */
export function Feed({
  pageType,
  sections,
  loading,
  feedId,
  onRefresh,
  refreshing,
  onEndReached,
  // Early enough that few users see the next page load.
  onEndReachedThreshold = 1,
  hasNextPage,
  loadingMore,
  nextPageFailed = never,
  ListFooterComponent = loadingMore && <SpinnerFooter loadingMore={loadingMore} />,
  onListLoad,
  loadingComponent = <FeedPlaceholder />,
  errorComponent = <ErrorPage feedId={feedId} onCTAPress={onRefresh} />,
  hideEmptyState = false,
  headerComponent,
  containerTopPadding = Spacing["space-12"],
  removeHeaderPadding = false,
  removeFooterPadding = false,
  spinnerColor,
  spinnerTopOffset,
  listRef,
  scrollY,
  atBottom,
  onScroll,
  dynamicHeightsEnabled,
  itemHeightOverride,
  sectionPaddingBottomOverride,
  sectionBackgroundColor,
  contentContainerStyle,
  ...others
}: FeedProps) {
  const ownRef = useRef<FeedListHandle>(null);
  const handle = listRef ?? ownRef;
  const isInFront = useIsScreenFocused();
  const isInScreen = useContext(NavigationContext) !== undefined;
  const spaceBelow = useSpaceBelow();

  const renderRow = useCallback(
    ({ item }: { item: FeedSection }) => (
      <Row
        section={item}
        itemHeightOverride={itemHeightOverride}
        sectionPaddingBottomOverride={sectionPaddingBottomOverride}
        sectionBackgroundColor={sectionBackgroundColor}
      />
    ),
    [itemHeightOverride, sectionPaddingBottomOverride, sectionBackgroundColor],
  );
  const { reachEnd, askAgainNearEnd } = useAskAgainNearEnd({
    onEndReached,
    hasNextPage,
    hasFailed: nextPageFailed,
    threshold: onEndReachedThreshold,
  });
  const reportScroll = useCallback(
    (event: NativeScrollEvent) => {
      "worklet";
      const { contentOffset, layoutMeasurement, contentSize } = event;
      scrollY?.set(contentOffset.y);
      atBottom?.set(contentOffset.y + layoutMeasurement.height >= contentSize.height);
      askAgainNearEnd(event);
      if (onScroll) scheduleOnRN(onScroll, event);
    },
    [scrollY, atBottom, askAgainNearEnd, onScroll],
  );
  const attach = useCallback(
    (mounted: RecyclingListHandle | null) => {
      handle.current = mounted && {
        scrollToTop: () => void mounted.scrollToOffset({ offset: 0 }),
        isAtTop: () => mounted.getState().scroll < 1,
        scrollTo(offset, animated = false) {
          void mounted.scrollToOffset({ offset, animated });
          const { contentLength, scrollLength } = mounted.getState();
          return offset + scrollLength < contentLength;
        },
      };
    },
    [handle],
  );

  const padding = useMemo(
    () => ({
      paddingTop: removeHeaderPadding ? 0 : containerTopPadding,
      paddingBottom: removeFooterPadding ? 0 : spaceBelow,
    }),
    [removeHeaderPadding, containerTopPadding, removeFooterPadding, spaceBelow],
  );
  const isLoading = loading.value;
  const loaded = sections.value;
  const rows = useMemo(() => (isLoading ? [] : withRowKeys(loaded)), [isLoading, loaded]);
  const emptyState = hideEmptyState ? null : errorComponent;
  return (
    <FeedProvider
      pageType={pageType}
      feedId={feedId}
      listRef={handle}
      dynamicHeightsEnabled={dynamicHeightsEnabled}
    >
      {isInScreen && <ScrollToTopOnTabPress list={handle} />}
      <VirtualizedTrackingProvider>
        <RecyclingList
          testID="feed"
          keyExtractor={rowKeyOf}
          getItemType={getItemType}
          estimatedItemSize={ESTIMATED_ITEM_SIZE}
          renderItem={renderRow}
          extraData={renderRow}
          showsVerticalScrollIndicator={false}
          {...omit(others, ofTheQuery)}
          ref={attach}
          data={rows}
          ListHeaderComponent={headerComponent}
          ListFooterComponent={
            <NextPageFooter hasFailed={nextPageFailed} onRetry={onEndReached}>
              {ListFooterComponent}
            </NextPageFooter>
          }
          ListEmptyComponent={isLoading ? loadingComponent : emptyState}
          contentContainerStyle={[padding, contentContainerStyle]}
          onLoad={onListLoad}
          // A covered list has no height, and seems to be at its end.
          onEndReached={isInFront ? reachEnd : undefined}
          onEndReachedThreshold={onEndReachedThreshold}
          onScroll={reportScroll}
          pullToRefresh={
            onRefresh && {
              onRefresh,
              refreshing: refreshing?.value ?? false,
              color: spinnerColor,
              topOffset: spinnerTopOffset,
            }
          }
        />
      </VirtualizedTrackingProvider>
    </FeedProvider>
  );
}

/** Screens hand over all that their query gives; the list has no use for these. */
const ofTheQuery = [
  "feed",
  "interactive",
  "isFresh",
  "error",
  "refetching",
  "networkStatus",
  "queryActions",
] as const;

/** Keeps the last row clear of the tab bar. */
function useSpaceBelow() {
  const isInSheet = useInSheet();
  const { bottom } = useSafeAreaInsets();
  const { tabBarHeight } = useBottomTabBarContext();
  return isInSheet ? 0 : Math.max(bottom, tabBarHeight);
}

/** A component, since the hook works only within a screen. */
function ScrollToTopOnTabPress({ list }: { list: RefObject<FeedListHandle | null> }) {
  useScrollToTop(list);
  return null;
}
