import { useMemo } from "react";
import { safeFireAndForget } from "@/core/crash/bugsnag";
import { useUrlNavigationHandler } from "@/navigation/links/openUrl";
import { isSupported } from "@/navigation/links/table";
import type { ResourceAction } from "./serverTypes";

export interface FeedAction<Arguments extends unknown[] = []> {
  text: string;
  /** Reports the press with these arguments, then opens the link. */
  onPress: (...args: Arguments) => void;
}

/** What a server link offers the user; nothing for a link that the app can't open. */
export function useFeedAction<Arguments extends unknown[] = []>({
  action,
  reportPressEvent,
}: {
  action: ResourceAction | null | undefined;
  /** Stable, so that the result is. */
  reportPressEvent: (...args: Arguments) => void;
}): FeedAction<Arguments> | undefined {
  const openUrl = useUrlNavigationHandler();
  return useMemo(() => {
    const url = action?.url;
    if (!url || !isSupported(url)) return undefined;
    return {
      text: action.label ?? "",
      onPress: (...args) => {
        reportPressEvent(...args);
        safeFireAndForget(() => openUrl({ url }));
      },
    };
  }, [action, reportPressEvent, openUrl]);
}
