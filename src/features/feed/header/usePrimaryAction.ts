import { useMemo } from "react";
import type { HeaderPrimaryAction, ResourceAction } from "@/features/feed/serverTypes";
import { useFeedTracking } from "@/features/feed/tracking/useFeedTracking";
import { type FeedAction, useFeedAction } from "@/features/feed/useFeedAction";
import { isRenderableHeaderPrimaryAction } from "@/features/feed/vocabulary/headers";

interface PrimaryAction {
  /** Absent for a link that the app can't open. */
  action?: FeedAction;
  badgeLabel?: string;
}

/** Where a section's header leads, and what is new there. */
export function usePrimaryAction({
  action,
}: {
  action?: HeaderPrimaryAction | null;
} = {}): PrimaryAction | undefined {
  const { sectionHeaderPressed } = useFeedTracking();
  const link = useMemo(() => linkOf(action), [action]);
  const feedAction = useFeedAction({ action: link, reportPressEvent: sectionHeaderPressed });

  if (!isRenderableHeaderPrimaryAction(action)) return undefined;
  return {
    action: feedAction,
    badgeLabel: action.__typename === "NotificationBadge" ? (action.label ?? undefined) : undefined,
  };
}

function linkOf(action: HeaderPrimaryAction | null | undefined): ResourceAction | undefined {
  switch (action?.__typename) {
    case "ResourceAction":
      return action;
    case "NotificationBadge":
      return { url: action.action?.url, label: action.action?.label || action.label };
    default:
      return undefined;
  }
}
