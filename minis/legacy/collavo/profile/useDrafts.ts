/*
 * Keeps the list of drafts along with its loading state, and hides deleted drafts before the
 * backend confirms. Nothing loads by itself: the caller runs `loadDrafts`, and the newest call
 * wins.
 */
import { useTovoActions } from "@app/minis-legacy-sdk";
import { useCallback, useRef, useState } from "react";
import { useBoardService } from "../backend/useBoardService";
import type { Draft } from "../board";

/** The user's unfinished boards; null before the first answer. */
export function useDrafts() {
  const service = useBoardService();
  const { showErrorToast } = useTovoActions();
  const [drafts, setDrafts] = useState<Draft[] | null>(null);
  const [hasFailed, setFailed] = useState(false);
  /** Once there was any answer, or none came. */
  const [isSettled, setSettled] = useState(false);
  // Marks the newest request. An older answer finds another symbol here and is dropped, so it
  // can't overwrite fresher drafts.
  const latest = useRef<symbol>(undefined);

  const loadDrafts = useCallback(async () => {
    // Nothing settles without a service. Once there is one, `loadDrafts` gets a new identity,
    // which makes an effect that depends on it run again.
    if (!service) return;
    const request = Symbol();
    latest.current = request;
    setFailed(false);
    const found = await service.fetchDrafts().catch(() => null);
    if (latest.current !== request) return;
    setFailed(!found);
    setSettled(true);
    // After a failure the earlier drafts stay, so a failed reload doesn't empty the grid.
    if (found) setDrafts(found);
  }, [service]);

  /** By `created_at`. An answer that is on its way still has them. */
  const [deleted, setDeleted] = useState<readonly string[]>([]);
  const deleteDraft = useCallback(
    async ({ created_at }: Draft) => {
      setDeleted((before) => [...before, created_at]);
      try {
        // Thrown inside the `try`, so a missing service takes the same way back as a failed
        // request.
        if (!service) throw new Error("The user’s keys aren’t there yet");
        await service.deleteDraft(created_at);
      } catch {
        setDeleted((before) => before.filter((each) => each !== created_at));
        void showErrorToast({ message: "Your draft wasn’t deleted. Please try again." });
      }
    },
    [service, showErrorToast],
  );
  // With drafts A and B, deleting B leaves A at once, even if a late answer brings both. If the
  // deletion fails, B leaves `deleted` and shows again without a reload.
  const left = drafts?.filter(({ created_at }) => !deleted.includes(created_at)) ?? null;
  return { drafts: left, hasFailed, isSettled, loadDrafts, deleteDraft };
}
