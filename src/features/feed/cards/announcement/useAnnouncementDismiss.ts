import { useActions } from "@/core/state/hooks";
import { useRemoveSectionFromCache } from "@/features/feed/swipe/useRemoveSection";
import { useMutation } from "@/network/hooks/useMutation";
import { AnnouncementDismissDocument } from "./announcementDismiss.generated";

/**
 * Dismisses an announcement for good: the card leaves the feed, and its section with the last one. Answers
 * whether the server accepted; when it did not, the feed stays as it is.
 */
export function useAnnouncementDismiss() {
  const [dismiss] = useMutation(AnnouncementDismissDocument);
  const remove = useRemoveSectionFromCache();

  const { send } = useActions(() => ({
    async dismissAnnouncement({ sectionGid, cardId }: { sectionGid: string; cardId: string }) {
      const result = await dismiss({ variables: { sectionGid, cardId } }).catch(() => undefined);
      const payload = result?.data?.announcementDismiss;
      if (!payload || payload.userErrors.length > 0) return false;
      if (payload.sections?.length) remove("AnnouncementCard", cardId);
      else remove("ListSection", sectionGid);
      return true;
    },
  }));
  return send;
}
