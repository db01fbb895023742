import { useEffect } from "react";
import { useActions } from "@/core/state/hooks";

const followed = new WeakSet<object>();

/**
 * Goes where the link leads that the mini was opened with, once for each: whoever goes back stays there. The link is
 * what `useDeeplink` or `useMinisParams` gave, or nothing when it leads nowhere.
 */
export function useFollowLink(link: object | null | undefined, follow: () => void) {
  const { send } = useActions(() => ({ follow }));
  useEffect(() => {
    if (!link || followed.has(link)) return;
    // A navigator that has come later than its container forgets where it was sent before its own first effect.
    const timer = setTimeout(() => {
      followed.add(link);
      send.follow();
    });
    return () => clearTimeout(timer);
  }, [link, send]);
}
