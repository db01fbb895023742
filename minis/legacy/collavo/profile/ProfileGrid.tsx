/*
 * Lays out boards and drafts as cards in a pull-to-refresh list of two columns. Presses go back to
 * the caller with the whole item, while likes go straight to the shared board actions. Loading,
 * paging and opening are left to the caller.
 */
import type { ReactElement, Ref } from "react";
import { Dimensions, FlatList, RefreshControl, StyleSheet } from "react-native";
import { CANVAS_ASPECT_RATIO } from "../board";
import { Card } from "../card/Card";
import { useBoardActions } from "../feed/BoardsProvider";
import type { GridItem } from "./types";

const PADDING = 8;
const GAP = 4;
/**
 * Two cells, the gap and both paddings fill the window: at 400 wide, (400 - 16 - 4) / 2 = 190, and
 * 8 + 190 + 4 + 190 + 8 = 400. A change to either constant must go through here and the styles
 * alike.
 */
const width = (Dimensions.get("window").width - 2 * PADDING - GAP) / 2;
/**
 * One object for all cards, so `dimensions` keeps its identity across renders.
 */
const cell = { width, height: width * CANVAS_ASPECT_RATIO };

interface Props {
  items: readonly GridItem[];
  onItemPress: (item: GridItem) => void;
  onItemLongPress: (item: GridItem) => void;
  /**
   * Called when the end of the content is within half a visible length of the list.
   */
  onEndReached: () => void;
  /**
   * Drives the pull-to-refresh indicator. Loading of further pages belongs in the footer.
   */
  isLoading: boolean;
  refresh: () => void;
  flatListRef?: Ref<FlatList<GridItem>>;
  /** They scroll with the grid. */
  header?: ReactElement;
  footer?: ReactElement;
}

/** The user's boards and drafts, two in a row. */
export function ProfileGrid({
  items,
  onItemPress,
  onItemLongPress,
  onEndReached,
  isLoading,
  refresh,
  flatListRef,
  header,
  footer,
}: Props) {
  const { setLiked } = useBoardActions();
  return (
    <FlatList
      ref={flatListRef}
      data={items}
      numColumns={2}
      // Another cell for a board that isn't public any more.
      keyExtractor={(item) => `${item.board_id}-${item.private}`}
      renderItem={({ item }) => (
        <Card
          variant="grid"
          dimensions={cell}
          title={item.title}
          imageUrl={item.image_url}
          canvas={item.canvas}
          likes={item.likes_count}
          backgroundColor={item.canvas_color}
          boardId={item.board_id}
          isLiked={item.liked_by_user}
          isDraft={item.is_draft}
          products={item.products}
          transforms={item.transforms}
          canvasWidth={item.draft?.canvas.width}
          isPrivate={item.private}
          onPress={() => onItemPress(item)}
          onLongPress={() => onItemLongPress(item)}
          onLikePress={setLiked}
        />
      )}
      ListHeaderComponent={header}
      ListFooterComponent={footer}
      columnWrapperStyle={styles.row}
      contentContainerStyle={styles.content}
      refreshControl={<RefreshControl refreshing={isLoading} onRefresh={refresh} tintColor="#ffffff" />}
      onEndReached={onEndReached}
      onEndReachedThreshold={0.5}
      maxToRenderPerBatch={10}
      updateCellsBatchingPeriod={50}
      windowSize={5}
    />
  );
}

/**
 * `gap` in `content` parts the rows and `gap` in `row` parts the two cells; both use `GAP` so the
 * grid is even.
 */
const styles = StyleSheet.create({
  content: { padding: PADDING, paddingBottom: 120, gap: GAP },
  row: { gap: GAP },
});
