/*
 * Shows the public feed as a list that snaps from card to card, and refreshes it on opening. The
 * scroll position goes into a shared value which the cards read for their fading. Pages come from
 * the boards provider: nearing the end asks for the next, pulling down for the first. Boards that
 * stay in view long enough are reported as seen.
 */
import { Spinner, useMinisDimensions } from "@app/minis-legacy-sdk";
import { useCallback, useEffect, useRef } from "react";
import {
  type FlatListProps,
  type ListRenderItem,
  RefreshControl,
  StatusBar,
  StyleSheet,
  View,
} from "react-native";
import Animated, { useAnimatedScrollHandler, useSharedValue } from "react-native-reanimated";
import { useReportImpression } from "../backend/useReportImpression";
import type { BoardSummary } from "../board";
import { Notice } from "../Notice";
import { useAppNavigation } from "../useAppNavigation";
import { useBoards } from "./BoardsProvider";
import { CardItem } from "./CardItem";
import { CARD, SEPARATOR, SNAP_HEIGHT } from "./geometry";
import { useProductsSheet } from "./useProductsSheet";

/** The last card stays clear of the panel at the lower end. */
const FOOT = 100;

/** The boards of everybody, card by card. */
export function HomeScreen() {
  const { feed } = useBoards();
  const { refresh } = feed;
  // Runs on mount, and again if refresh itself becomes another function.
  useEffect(() => void refresh(), [refresh]);

  const navigation = useAppNavigation();
  const openProducts = useProductsSheet();
  const { height } = useMinisDimensions();
  const scrollY = useSharedValue(0);
  // Writes on the UI thread, so the cards fade along with the finger without waiting for React.
  const onScroll = useAnimatedScrollHandler((event) => scrollY.set(event.contentOffset.y));
  // Must keep its identity between renders, as a new function would make the list render its rows
  // again.
  const renderItem: ListRenderItem<BoardSummary> = useCallback(
    ({ item, index }) => (
      <CardItem item={item} index={index} scrollY={scrollY} boardId={item.board_id} onPress={openProducts} />
    ),
    [scrollY, openProducts],
  );
  const onViewableItemsChanged = useReportSeenBoards();

  // Stands in the middle of an empty page, or at the foot of the list when boards are there
  // already.
  const tryAgain = <Notice text="The boards didn’t load." buttonText="Try again" onPress={feed.retry} />;
  // Covers null and empty alike. Failure comes first, then "nobody has published" only if an
  // answer is there and nothing is being fetched. In all other cases more may still come, hence
  // the spinner.
  if (!feed.boards?.length) {
    return (
      <View style={[styles.page, styles.centred]}>
        <StatusBar barStyle="light-content" />
        {feed.hasFailed ? (
          tryAgain
        ) : feed.boards && !feed.task ? (
          <Notice
            text="Nobody has published a board yet."
            buttonText="Create the first one"
            onPress={() => navigation.navigate("Canvas")}
          />
        ) : (
          <Spinner size="large" dark />
        )}
      </View>
    );
  }
  // Snapping, getItemLayout and the fading of the cards all count in SNAP_HEIGHT, so card and
  // separator together must be exactly that high. The card with index 3 is taken to begin at 3 *
  // SNAP_HEIGHT without being measured; any other height would shift the rows.
  return (
    <View style={styles.page}>
      <StatusBar barStyle="light-content" />
      <Animated.FlatList
        data={feed.boards}
        keyExtractor={keyOf}
        renderItem={renderItem}
        onScroll={onScroll}
        scrollEventThrottle={1}
        snapToInterval={SNAP_HEIGHT}
        decelerationRate="fast"
        getItemLayout={(_, index) => ({ length: SNAP_HEIGHT, offset: SNAP_HEIGHT * index, index })}
        ItemSeparatorComponent={Separator}
        // Without this room the last card couldn't come to rest at the upper end, and would stay faint.
        contentContainerStyle={{ paddingBottom: Math.max(FOOT, height - CARD.height) }}
        showsVerticalScrollIndicator={false}
        windowSize={5}
        onEndReached={feed.loadMore}
        onEndReachedThreshold={2}
        onViewableItemsChanged={onViewableItemsChanged}
        viewabilityConfig={viewability}
        refreshControl={
          <RefreshControl refreshing={feed.task === "first"} onRefresh={refresh} tintColor="#ffffff" />
        }
        ListFooterComponent={
          feed.task === "more" ? (
            <View style={[styles.centred, styles.more]}>
              <Spinner dark />
            </View>
          ) : feed.hasFailed ? (
            tryAgain
          ) : undefined
        }
      />
    </View>
  );
}

const keyOf = ({ board_id }: BoardSummary) => String(board_id);
/**
 * Defined outside the screen so that it stays the same component; one made during render would be
 * mounted anew each time.
 */
const Separator = () => <View style={styles.separator} />;
/**
 * A board counts as seen when 60 percent of it has been visible for half a second, so those
 * flicked past are left out. Defined once, because FlatList doesn't accept a changed config while
 * mounted.
 */
const viewability = { itemVisiblePercentThreshold: 60, minimumViewTime: 500 };

type SeenBoards = Parameters<NonNullable<FlatListProps<BoardSummary>["onViewableItemsChanged"]>>[0];

/** Tells the app of each board once, when it was really looked at. */
function useReportSeenBoards() {
  const reportImpression = useReportImpression();
  // Lives as long as the screen is mounted. A refresh doesn't empty it, so boards that come back
  // aren't reported again.
  const seen = useRef(new Set<number>());
  // FlatList throws if this handler changes while it is mounted, so the callback must depend on
  // nothing that varies between renders. The ref is what lets it do without state.
  return useCallback(
    ({ viewableItems }: SeenBoards) => {
      for (const { item } of viewableItems) {
        if (seen.current.has(item.board_id)) continue;
        seen.current.add(item.board_id);
        reportImpression({ subjectType: "board", subjectId: String(item.board_id) });
      }
    },
    [reportImpression],
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: "#000000" },
  centred: { alignItems: "center", justifyContent: "center" },
  more: { padding: 16 },
  separator: { height: SEPARATOR },
});
