import { Box } from "@app/minis-sdk";
import { uniqBy } from "es-toolkit/array/uniqBy";
import { type ReactNode, type Ref, useEffect, useImperativeHandle, useMemo, useRef, useState } from "react";
import { FlatList, type NativeScrollEvent, type NativeSyntheticEvent } from "react-native";
import { useActions, useOnValueChange } from "@/core/state/hooks";

export interface VideoPagerHandle {
  scrollToIndex: (place: { index: number; animated?: boolean }) => void;
}

export interface VideoPagerProps<Item> {
  ref?: Ref<VideoPagerHandle>;
  /** Those whose key came before are left out. */
  items: readonly Item[];
  keyOf: (item: Item) => string;
  /** Where it opens. */
  firstIndex?: number;
  renderPage: (page: { item: Item; index: number; isCurrent: boolean }) => ReactNode;
  onIndexChange?: (index: number) => void;
  /** Brings more items. One call at a time; if none came, the next swipe asks again. */
  fetchMore?: () => unknown;
  /** How many pages may still follow when it asks for more. Default none. */
  fetchMoreWithin?: number;
  /** Brings the items anew: who pulls the first page down asks for it. */
  onRefresh?: () => void;
  isRefreshing?: boolean;
  horizontal?: boolean;
  testID?: string;
}

/** Films or pictures, one a page. It fills its parent. */
export function VideoPager<Item>({
  ref,
  items,
  keyOf,
  firstIndex = 0,
  renderPage,
  onIndexChange,
  fetchMore,
  fetchMoreWithin = 0,
  onRefresh,
  isRefreshing = false,
  horizontal = false,
  testID,
}: VideoPagerProps<Item>) {
  const pages = useMemo(() => uniqBy(items, keyOf), [items, keyOf]);
  // A list that is placed by a size which it doesn't have stands between two pages.
  const [size, setSize] = useState({ width: 0, height: 0 });
  const length = horizontal ? size.width : size.height;
  const [place, setPlace] = useState(firstIndex);
  // The last one may have been taken away.
  const current = Math.min(place, Math.max(0, pages.length - 1));
  const list = useRef<FlatList<Item>>(null);
  const isFetching = useRef(false);

  const { send } = useActions(() => ({
    scrollToIndex: ({ index, animated = true }: { index: number; animated?: boolean }) =>
      list.current?.scrollToOffset({ offset: index * length, animated }),
    scrolled({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      // Under another screen it has no size in browsers, and seems to stand at its start.
      if (!nativeEvent.layoutMeasurement.height) return;
      const { x, y } = nativeEvent.contentOffset;
      const position = (horizontal ? x : y) / length;
      const index = Math.round(position);
      // Between two pages the one that was left counts. Screens round to their pixels.
      const isSettled = Math.abs(position - index) * length <= 1;
      if (!isSettled || index === current || !pages[index]) return;
      setPlace(index);
      onIndexChange?.(index);
    },
    async fetchAtEnd() {
      if (!fetchMore || isFetching.current || pages.length - 1 - current > fetchMoreWithin) return;
      isFetching.current = true;
      try {
        await fetchMore();
      } catch (error) {
        console.warn("More videos could not be fetched", error);
      } finally {
        isFetching.current = false;
      }
    },
  }));
  useImperativeHandle(ref, () => ({ scrollToIndex: send.scrollToIndex }), [send]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each page that it comes to, and each that is new, may be the last.
  useEffect(() => void send.fetchAtEnd(), [current, pages.length, send]);
  useOnValueChange(length, () => send.scrollToIndex({ index: current, animated: false }));

  return (
    <Box
      flex={1}
      testID={testID && `${testID}-frame`}
      onLayout={({ nativeEvent: { layout } }) => {
        // In browsers a page that lies under another has no size, and its film is to go on afterwards.
        if (!layout.width || !layout.height) return;
        setSize({ width: layout.width, height: layout.height });
        // Some have then forgotten how far the list was scrolled.
        send.scrollToIndex({ index: current, animated: false });
      }}
    >
      {length > 0 && (
        <FlatList
          ref={list}
          testID={testID}
          data={pages}
          keyExtractor={keyOf}
          renderItem={({ item, index }) => (
            <Box {...size}>
              {/* Phones play only a few films, so the others have no player. */}
              {Math.abs(index - current) <= 1 && renderPage({ item, index, isCurrent: index === current })}
            </Box>
          )}
          getItemLayout={(_, index) => ({ length, offset: length * index, index })}
          initialScrollIndex={firstIndex}
          initialNumToRender={1}
          windowSize={3}
          horizontal={horizontal}
          pagingEnabled
          bounces={Boolean(onRefresh)}
          onRefresh={onRefresh}
          refreshing={isRefreshing}
          overScrollMode="never"
          scrollsToTop={false}
          showsVerticalScrollIndicator={false}
          showsHorizontalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={send.scrolled}
          onScrollBeginDrag={send.fetchAtEnd}
        />
      )}
    </Box>
  );
}
