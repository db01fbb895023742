/*
 * Shows the board that was just published and at the same time enters it into the shared board
 * state. Everything comes from the route's params, so no request is needed before the card
 * appears.
 */
import { SafeAreaView, useMinisDimensions } from "@app/minis-legacy-sdk";
import type { BottomTabScreenProps } from "@react-navigation/bottom-tabs";
import { useEffect } from "react";
import { StatusBar, StyleSheet } from "react-native";
import { useShare } from "../backend/useShare";
import { useBoardActions } from "../feed/BoardsProvider";
import { customTheme } from "../theme";
import type { Tabs } from "../types";
import { PublishedCard } from "./PublishedCard";

/** Where publishing ends. */
export function PublishedBoardScreen({ route }: BottomTabScreenProps<Tabs, "PublishedBoard">) {
  // A tab can be opened without params. All four are then undefined, and the checks for `board`
  // keep `items` and the rest from being touched.
  const { boardId, board, items, transforms } = route.params ?? {};
  const { shareBoard } = useShare();
  const { showPublished } = useBoardActions();
  const { width } = useMinisDimensions();
  useEffect(() => {
    if (!board) return;
    // There is no picture address yet, so `canvas` carries the items, their transforms and the
    // width they were laid out on, from which the board can be drawn meanwhile.
    showPublished({
      ...board,
      board_id: boardId,
      image_url: null,
      board_products: items.map(({ id, imageUrl }) => ({ product_gid: id, image_url: imageUrl })),
      board_products_count: items.length,
      canvas: { items, transforms, width },
    });
  }, [boardId, board, items, transforms, width, showPublished]);
  return (
    <SafeAreaView style={styles.page}>
      <StatusBar barStyle="light-content" />
      {board && (
        <PublishedCard
          title={board.title}
          items={items}
          transforms={transforms}
          backgroundColor={board.canvas_color}
          isPrivate={board.private}
          onSharePress={() => void shareBoard({ boardId, title: board.title, isPrivate: board.private })}
        />
      )}
    </SafeAreaView>
  );
}

/**
 * The bottom padding equals the panel's least height, 90, so the centred card isn't hidden behind
 * the panel.
 */
const styles = StyleSheet.create({
  page: {
    flex: 1,
    justifyContent: "center",
    paddingBottom: customTheme.bottomPanel.minHeight,
    backgroundColor: "#000000",
  },
});
