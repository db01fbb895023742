/*
 * Shows a single board, taken from the records that all screens share, and asks the backend for it
 * anew on opening. A board already known from a list is therefore drawn at once and updated when
 * the answer comes. An unknown one leaves a spinner, or a notice with a retry if loading fails.
 * Likes and the menu work through the shared actions, so the lists see the same changes.
 */
import { IconButton, SafeAreaView, Spinner, useMinisDimensions } from "@app/minis-legacy-sdk";
import type { NativeStackScreenProps } from "@react-navigation/native-stack";
import { useCallback, useEffect, useState } from "react";
import { ScrollView, StatusBar, StyleSheet, View } from "react-native";
import { useShare } from "../backend/useShare";
import { CANVAS_ASPECT_RATIO } from "../board";
import { Card } from "../card/Card";
import { Notice } from "../Notice";
import { gridItemOfBoard } from "../profile/types";
import { useBoardMenu } from "../profile/useBoardMenu";
import type { Routes } from "../types";
import { useBoardActions, useBoards } from "./BoardsProvider";
import { useProductsSheet } from "./useProductsSheet";

/** One board by itself. Shared links lead here. */
export function BoardDetailScreen({ route, navigation }: NativeStackScreenProps<Routes, "BoardDetail">) {
  const { boardId } = route.params;
  // Undefined as long as the board isn't known, and also once it is marked as deleted.
  const board = useBoards().boardById(boardId);
  const { loadBoard, setLiked } = useBoardActions();
  const { width } = useMinisDimensions();
  // Only the answer to loadBoard tells this, not the shared record. Until then the board is
  // treated as somebody else's and the menu button stays away.
  const [isOwn, setOwn] = useState(false);
  const [hasFailed, setFailed] = useState(false);
  // Also serves the retry button. Clearing the failure first brings the spinner back in place of
  // the notice. If a board is already on the screen, a failed load changes nothing visible,
  // because the notice is drawn only without one.
  const load = useCallback(() => {
    setFailed(false);
    loadBoard(boardId).then(
      ({ is_own }) => setOwn(is_own),
      () => setFailed(true),
    );
  }, [boardId, loadBoard]);
  // Runs again when loadBoard changes, which it does once the board service is there. An attempt
  // made before that fails at once, and this second run makes up for it without a press.
  useEffect(load, [load]);

  const { shareBoard } = useShare();
  const openProducts = useProductsSheet();
  // The menu gets goBack so that it can close this screen, for which a deleted board would have
  // nothing to show.
  const openMenu = useBoardMenu({ leave: navigation.goBack });
  // A screen 390 points wide gives a card of 390 - 2 * 16 = 358. The height follows from the
  // aspect ratio of the canvas.
  const cardWidth = width - 2 * MARGIN;
  return (
    <SafeAreaView style={styles.page}>
      <StatusBar barStyle="light-content" />
      <View style={styles.header}>
        <IconButton name="back" variant="overlay" accessibilityLabel="Back" onPress={navigation.goBack} />
        <View style={styles.gap} />
        {/* It can come late, and the other button stays where it is. */}
        {board && isOwn && (
          <IconButton
            name="more"
            variant="overlay"
            accessibilityLabel="More"
            onPress={() => openMenu(gridItemOfBoard(board))}
          />
        )}
        {board && (
          <IconButton
            name="share"
            variant="overlay"
            accessibilityLabel="Share"
            onPress={() => void shareBoard({ boardId, title: board.title, isPrivate: board.private })}
          />
        )}
      </View>
      {board ? (
        <ScrollView contentContainerStyle={styles.content}>
          <Card
            variant="preview"
            dimensions={{ width: cardWidth, height: cardWidth * CANVAS_ASPECT_RATIO }}
            boardId={boardId}
            title={board.title}
            imageUrl={board.image_url}
            canvas={board.canvas}
            backgroundColor={board.canvas_color}
            likes={board.likes_count}
            isLiked={board.liked_by_user}
            isPrivate={board.private}
            products={board.board_products}
            productCount={board.board_products_count ?? 0}
            onPress={() => openProducts(board)}
            onLikePress={setLiked}
          />
        </ScrollView>
      ) : (
        <View style={styles.centred}>
          {hasFailed ? (
            <Notice
              text="This board didn’t load. Its maker may have deleted it."
              buttonText="Try again"
              onPress={load}
            />
          ) : (
            <Spinner size="large" dark />
          )}
        </View>
      )}
    </SafeAreaView>
  );
}

/**
 * Used for the card's width and for the padding around it; both must agree, or the card no longer
 * fits between the margins.
 */
const MARGIN = 16;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: "#000000" },
  header: { flexDirection: "row", alignItems: "center", gap: 4, paddingHorizontal: 8, paddingVertical: 4 },
  gap: { flex: 1 },
  content: { paddingHorizontal: MARGIN, paddingBottom: 64, flexGrow: 1, justifyContent: "center" },
  centred: { flex: 1, alignItems: "center", justifyContent: "center" },
});
