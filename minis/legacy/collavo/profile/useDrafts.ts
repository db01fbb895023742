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
  const latest = useRef<symbol>(undefined);

  const loadDrafts = useCallback(async () => {
    if (!service) return;
    const request = Symbol();
    latest.current = request;
    const found = await service.fetchDrafts().catch(() => null);
    if (latest.current !== request) return;
    setFailed(!found);
    if (found) setDrafts(found);
  }, [service]);

  const deleteDraft = useCallback(
    async ({ created_at }: Draft) => {
      try {
        await service?.deleteDraft(created_at);
        // An answer that is on its way still has it.
        latest.current = undefined;
        setDrafts((before) => before?.filter((draft) => draft.created_at !== created_at) ?? null);
      } catch {
        void showErrorToast({ message: "Your draft wasn’t deleted. Please try again." });
      }
    },
    [service, showErrorToast],
  );
  return { drafts, hasFailed, loadDrafts, deleteDraft };
}
