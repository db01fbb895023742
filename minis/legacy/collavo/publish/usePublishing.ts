/*
 * Validates the title, sends the board and leads on to the next screen, or saves a draft and goes
 * to the profile. Both ways need a title, hold the screen in place while they run, and set
 * `isDone` just before they navigate. On failure the user stays here and can try again.
 */
import { useMinisDimensions, useReportInteraction, useTovoActions } from "@app/minis-legacy-sdk";
import { usePreventRemove } from "@react-navigation/native";
import { useRef, useState } from "react";
import { type BoardService, useBoardService } from "../backend/useBoardService";
import type { PublishBody } from "../board";
import { useOutfitContext } from "../canvas/OutfitProvider";
import { productsOf, recordOf } from "../canvas/records";
import { useDraftSaving } from "../canvas/useDraftSaving";
import type { Saved } from "../types";
import { useAppNavigation } from "../useAppNavigation";

/** What ends the work on a board: publishing it, or keeping it as a draft. */
export function usePublishing({ draft, boardId }: Saved) {
  const navigation = useAppNavigation();
  const service = useBoardService();
  const { showErrorToast } = useTovoActions();
  const { width } = useMinisDimensions();
  const { onBoardPublished, markAsSent, key, ...composition } = useOutfitContext();
  const { canvasItems, transforms, selectedColor, isPrivate, savedAs } = composition;
  const title = composition.boardTitle.trim();
  const reportInteraction = useReportInteraction();

  const [isTitleMissed, setTitleMissed] = useState(false);
  const [isPublishing, setPublishing] = useState(false);
  // A ref changes at once, while `isPublishing` changes with the next render. Two quick taps would
  // both see the old state and send the board twice.
  const isBusy = useRef(false);
  const { saveDraft, isSaving } = useDraftSaving();
  // Whoever turned back would be led on all the same.
  const isDone = useRef(false);
  // Our own `popTo` also removes this screen and is caught here, as the busy state hasn't been
  // rendered away yet. With `isDone` set, the held action is dispatched again and goes through.
  usePreventRemove(isPublishing || isSaving, ({ data }) => {
    if (isDone.current) navigation.dispatch(data.action);
  });

  async function handlePostPress() {
    reportInteraction({
      interactionType: draft ? "publish_screen_post_from_draft" : "publish_screen_post_directly",
    });
    if (isBusy.current || isSaving || !service) return;
    setTitleMissed(!title);
    if (!title) return;
    isBusy.current = true;
    setPublishing(true);
    markAsSent();
    const board: PublishBody = {
      title,
      canvas_color: selectedColor,
      canvas: JSON.stringify(recordOf(composition, width)),
      private: isPrivate,
      board_products_attributes: productsOf(canvasItems),
    };
    try {
      const { data } = await (boardId
        ? service.editBoard({ board_id: boardId, board })
        : service.createBoard({ board, key }));
      // An answer without an id counts as a failure, because the next screen can't do without it.
      if (!data.board_id) throw new Error("The backend doesn’t say which board it is");
      const audience = isPrivate ? "private" : "public";
      // Editing a private board, for example, reports "private_board_updated".
      reportInteraction({
        interactionType: `${audience}_board_${boardId ? "updated" : "posted"}`,
        interactionValue: String(data.board_id),
      });
      // Not awaited: the user moves on while the old draft is removed in the background.
      if (savedAs) void deleteQuietly(service, savedAs.created_at);
      onBoardPublished();
      isDone.current = true;
      navigation.popTo("MainTabs", {
        screen: "PublishedBoard",
        params: {
          boardId: data.board_id,
          board: { title, canvas_color: selectedColor, private: isPrivate },
          items: canvasItems,
          transforms,
        },
      });
    } catch (error) {
      console.error("Error publishing board:", error);
      void showErrorToast({ message: "Failed to publish your board. Please try again." });
    } finally {
      isBusy.current = false;
      setPublishing(false);
    }
  }

  async function handleSaveDraft() {
    setTitleMissed(!title);
    if (!title) return;
    reportInteraction({ interactionType: "publish_screen_save_draft_tapped" });
    if (!(await saveDraft())) return;
    isDone.current = true;
    navigation.popTo("MainTabs", { screen: "Profile" });
  }

  // The error needs both a missed attempt and a title that is still empty, so it goes away as soon
  // as something is typed.
  return {
    titleError: isTitleMissed && !title ? "Give your board a title" : undefined,
    isPublishing,
    isSaving,
    handlePostPress,
    handleSaveDraft,
  };
}

/** The board exists: its draft is nothing that the user should hear of. */
async function deleteQuietly(service: BoardService, createdAt: string) {
  // Up to three attempts, with a second after the first failure and five after the next. The last
  // failure is swallowed as well.
  for (const pause of [1000, 5000, 30_000]) {
    try {
      // `await` matters here: a bare `return` would let the rejection slip past the `catch`, and
      // there would be no second attempt.
      return await service.deleteDraft(createdAt);
    } catch {
      await new Promise((done) => setTimeout(done, pause));
    }
  }
}
