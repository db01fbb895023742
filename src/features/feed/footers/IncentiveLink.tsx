import { type RefObject, useMemo } from "react";
import type { HostInstance } from "react-native";
import { safeFireAndForget } from "@/core/crash/bugsnag";
import { useFeedSectionContext } from "@/features/feed/context/sectionContext";
import { normalizeTovoCashIncentiveV2 } from "@/features/feed/incentives/normalizeTovoCashIncentive";
import { TovoCashIncentiveAnnouncement } from "@/features/feed/intro/TovoCashIncentiveAnnouncement";
import type { ResourceAction, TovoCashIncentive } from "@/features/feed/serverTypes";
import { useFeedTracking } from "@/features/feed/tracking/useFeedTracking";
import { useUrlNavigationHandler } from "@/navigation/links/openUrl";
import { registerZoomTransitionSource } from "@/navigation/stacks/zoomTransition";
import { Touchable } from "@/shared/components/touchable/Touchable";
import type { TouchableProps } from "@/shared/components/touchable/types";

interface Props extends Pick<TouchableProps, "style"> {
  incentive: TovoCashIncentive | null | undefined;
  action: ResourceAction | null | undefined;
  isFeatured?: boolean;
  /** Out of which the page grows that it opens. */
  viewRef?: RefObject<HostInstance | null>;
}

/** A store's cash rewards at the foot of its section. A press moves the whole card. */
export function IncentiveLink({ incentive, action, isFeatured, viewRef, style }: Props) {
  const { elevatedCardRef } = useFeedSectionContext();
  const { sectionFooterPressed } = useFeedTracking();
  const openUrl = useUrlNavigationHandler();
  const normalized = useMemo(() => normalizeTovoCashIncentiveV2(incentive), [incentive]);
  if (!normalized) return null;

  const press = () => {
    if (viewRef) registerZoomTransitionSource(viewRef);
    elevatedCardRef.current?.handleAnimatedPress?.();
    sectionFooterPressed();
    const url = action?.url;
    if (url) safeFireAndForget(() => openUrl({ url }));
  };
  return (
    <Touchable
      ref={viewRef}
      style={style}
      onPress={press}
      onPressIn={() => elevatedCardRef.current?.handleAnimatedPressIn?.()}
      onPressOut={() => elevatedCardRef.current?.handleAnimatedPressOut?.()}
    >
      <TovoCashIncentiveAnnouncement incentive={normalized} isFeatured={isFeatured} allowTextGrowth />
    </Touchable>
  );
}
