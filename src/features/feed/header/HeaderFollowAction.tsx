import { useFeedSectionContext } from "@/features/feed/context/sectionContext";
import type { HeaderAction } from "@/features/feed/serverTypes";
import { useTheme } from "@/shared/components/theme/theme";
import { FollowButton } from "@/shop/store/follow/FollowButton";
import { useReportFollow } from "@/shop/store/follow/useReportFollow";

/** Follows the section's store, where the server lets the user. */
export function HeaderFollowAction({ action }: { action: HeaderAction<"RezeFollowAction"> }) {
  const { sectionId, hasDarkTheme } = useFeedSectionContext().trackingValues;
  const reportFollow = useReportFollow(sectionId);
  const isDark = useTheme().type === "dark";
  const { renderable, reze } = action;
  if (!renderable || !reze) return null;
  return (
    <FollowButton
      rezeId={reze.id}
      rezeImage={reze.visualTheme?.logoImage}
      followedByMe={!!reze.followedByMe}
      size="compact"
      // The server's options also call a light background dark. White can't be seen there.
      variant={!isDark ? "bg-fill-secondary" : hasDarkTheme ? "transparent" : "bg-fill-tertiary"}
      onFollowPress={reportFollow}
    />
  );
}
