import type { ReadonlySignal } from "@preact/signals-react";
import { NavigationContext, useScrollToTop } from "@react-navigation/native";
import { omit } from "es-toolkit/object/omit";
import { type ReactElement, type RefObject, useCallback, useContext, useMemo, useRef } from "react";
import type { NativeScrollEvent } from "react-native";
import type { SharedValue } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { scheduleOnRN } from "react-native-worklets";
import { VirtualizedTrackingProvider } from "@/analytics/impressions/VirtualizedTrackingProvider";
import type { PageType } from "@/core/currentPage/pageType";
import type { FeedListHandle } from "@/features/feed/context/FeedContext";
import { FeedProvider } from "@/features/feed/context/FeedProvider";
import { ErrorPage } from "@/features/feed/placeholders/ErrorPage";
import { FeedPlaceholder } from "@/features/feed/placeholders/FeedPlaceholder";
import type { FeedState } from "@/features/feed/query/feedState";
import {
  ESTIMATED_ITEM_SIZE,
  expectedHeight,
  getItemType,
  rowKeyOf,
  withRowKeys,
} from "@/features/feed/sections/listKeys";
import type { FeedSection } from "@/features/feed/types";
import { useBottomTabBarContext } from "@/navigation/tabs/BottomTabBarContext";
import { RecyclingList } from "@/shared/components/recycling-list/RecyclingList";
import type { RecyclingListHandle, RecyclingListProps } from "@/shared/components/recycling-list/types";
import { useInSheet } from "@/shared/components/sheets/sheetContext";
import { Spacing } from "@/shared/components/theme/sizes";
import { DeferredRow } from "./DeferredRow";
import type { FeedRowLook } from "./FeedRow";
import { SpinnerFooter } from "./SpinnerFooter";
import { useNextPage } from "./useNextPage";

type QueryFields = Partial<Omit<FeedState, "sections" | "loading" | "feedId">>;
type ListProps = Partial<
  Omit<
    RecyclingListProps<FeedSection>,
    "ref" | "data" | "pullToRefresh" | "onScroll" | "onEndReached" | "onEndReachedThreshold"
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
  /** Near the end: for the next page. */
  onEndReached?: () => void;
  /** How near that is, in heights of the list. */
  onEndReachedThreshold?: number;
  onListLoad?: () => void;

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
  const list = useRef<RecyclingListHandle>(null);
  const hasDrawn = useRef(false);
  const ownRef = useRef<FeedListHandle>(null);
  const handle = listRef ?? ownRef;
  const isInScreen = useContext(NavigationContext) !== undefined;
  const spaceBelow = useSpaceBelow();

  const renderRow = useCallback(
    ({ item }: { item: FeedSection }) => (
      <DeferredRow
        section={item}
        rowKey={rowKeyOf(item)}
        height={expectedHeight(item, list.current?.getState?.().sizes.get(rowKeyOf(item)))}
        isImmediate={!hasDrawn.current}
        itemHeightOverride={itemHeightOverride}
        sectionPaddingBottomOverride={sectionPaddingBottomOverride}
        sectionBackgroundColor={sectionBackgroundColor}
      />
    ),
    [itemHeightOverride, sectionPaddingBottomOverride, sectionBackgroundColor],
  );
  const { askForNextPage, askAgainNearEnd } = useNextPage({
    onEndReached,
    hasNextPage,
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
      list.current = mounted;
      handle.current = mounted && { scrollToTop: () => void mounted.scrollToOffset({ offset: 0 }) };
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
          ListFooterComponent={loadingMore && <SpinnerFooter loadingMore={loadingMore} />}
          showsVerticalScrollIndicator={false}
          {...omit(others, ofTheQuery)}
          ref={attach}
          data={rows}
          ListHeaderComponent={headerComponent}
          ListEmptyComponent={isLoading ? loadingComponent : emptyState}
          contentContainerStyle={[padding, contentContainerStyle]}
          onLoad={() => {
            hasDrawn.current = true;
            onListLoad?.();
          }}
          onEndReached={askForNextPage}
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
const ofTheQuery = ["feed", "interactive", "error", "refetching", "networkStatus", "queryActions"] as const;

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
