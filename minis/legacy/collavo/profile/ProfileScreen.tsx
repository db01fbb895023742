/*
 * Joins two sources, the boards from the shared provider and the drafts from a local hook, into
 * one grid. Boards are refreshed when the screen mounts, drafts whenever it gains focus. The
 * footer reports the state of both: failure first, then loading, then the invitation to create a
 * board.
 */
import { SafeAreaView, Spinner } from "@app/minis-legacy-sdk";
import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useEffect, useState } from "react";
import { StatusBar, StyleSheet, View } from "react-native";
import { useBoards } from "../feed/BoardsProvider";
import { Notice } from "../Notice";
import { useAppNavigation } from "../useAppNavigation";
import { useUserProfile } from "../useUserProfile";
import { EmptyBoard } from "./EmptyBoard";
import { ProfileAvatar } from "./ProfileAvatar";
import { ProfileGrid } from "./ProfileGrid";
import { type GridItem, gridItemOfBoard, gridItemOfDraft } from "./types";
import { useBoardMenu } from "./useBoardMenu";
import { useDrafts } from "./useDrafts";

/** The user with all their boards, the unfinished ones first. */
export function ProfileScreen() {
  const navigation = useAppNavigation();
  const { userProfile } = useUserProfile();
  const { own } = useBoards();
  // Taken out of `own` so that the effect below depends on the function alone and doesn't run
  // again when other parts of `own` change.
  const { refresh: refreshBoards } = own;
  const {
    drafts,
    hasFailed: haveDraftsFailed,
    isSettled: areDraftsSettled,
    loadDrafts,
    deleteDraft,
  } = useDrafts();
  // `void` keeps the promise from being returned, since React takes what an effect returns for its
  // cleanup.
  useEffect(() => void refreshBoards(), [refreshBoards]);
  // The canvas saves them.
  useFocusEffect(useCallback(() => void loadDrafts(), [loadDrafts]));

  // Set by the user's pull alone. The loads on mount and focus leave it false, so they don't pull
  // the list down.
  const [isPulled, setPulled] = useState(false);
  async function refresh() {
    setPulled(true);
    // Both loads run side by side, and the indicator stays until the slower one is done.
    await Promise.all([refreshBoards(), loadDrafts()]);
    setPulled(false);
  }

  const openMenu = useBoardMenu({ deleteDraft });
  // The presence of `draft` decides, not the id: a draft's `board_id` is the draft's own id and
  // would lead `BoardDetail` astray.
  const open = ({ draft, board_id: boardId }: GridItem) =>
    draft ? navigation.navigate("Canvas", { draft }) : navigation.navigate("BoardDetail", { boardId });

  // Drafts that came after the boards would push them away from under a finger.
  const boards = areDraftsSettled ? own.boards : null;
  const items = [...(drafts ?? []).map(gridItemOfDraft), ...(boards ?? []).map(gridItemOfBoard)];
  const hasFailed = own.hasFailed || haveDraftsFailed;
  // An empty array is truthy, so an answer with no boards counts as loaded; null on either side
  // keeps the spinner. This reads `own.boards`, not the held-back `boards`.
  const isWhole = own.boards && drafts;
  return (
    <SafeAreaView style={styles.page}>
      <StatusBar barStyle="light-content" />
      <ProfileGrid
        items={items}
        onItemPress={open}
        onItemLongPress={openMenu}
        onEndReached={own.loadMore}
        isLoading={isPulled}
        refresh={() => void refresh()}
        header={
          <View style={styles.header}>
            <ProfileAvatar
              avatarUrl={userProfile.avatarImage}
              username={userProfile.displayName || userProfile.fullName || userProfile.firstName}
            />
          </View>
        }
        footer={
          hasFailed ? (
            <Notice
              text="Some of your boards didn’t load."
              buttonText="Try again"
              onPress={() => {
                // Each source is retried only if it failed, so what has loaded isn't fetched
                // again.
                if (own.hasFailed) own.retry();
                if (haveDraftsFailed) void loadDrafts();
              }}
            />
          ) : !isWhole || own.task === "more" ? (
            <View style={styles.loading}>
              <Spinner dark />
            </View>
          ) : items.length ? undefined : (
            <EmptyBoard onPress={() => navigation.navigate("Canvas")} />
          )
        }
      />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: "#000000" },
  header: { paddingTop: 24 },
  loading: { padding: 24, alignItems: "center" },
});
