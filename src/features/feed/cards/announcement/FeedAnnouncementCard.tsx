import { useRef, useState } from "react";
import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import { EntityType } from "@/analytics/vocabulary";
import { safeFireAndForget } from "@/core/crash/bugsnag";
import { useFeedSectionContext } from "@/features/feed/context/sectionContext";
import type { FeedCardProps } from "@/features/feed/registry";
import type { ResourceAction } from "@/features/feed/serverTypes";
import { useFeedTracking } from "@/features/feed/tracking/useFeedTracking";
import { useConnectEmailBannerState } from "@/features/order-import/connect/useConnectEmailBannerState";
import { useUrlNavigationHandler } from "@/navigation/links/openUrl";
import {
  DisappearingView,
  type DisappearingViewHandle,
} from "@/shared/components/disappearing/DisappearingView";
import { SwipeToDismiss } from "@/shared/components/swipeable/SwipeToDismiss";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { AnnouncementContent } from "./AnnouncementContent";
import { useAnnouncementDismiss } from "./useAnnouncementDismiss";

/** News from the app itself, which people can open, swipe away or close. */
export function FeedAnnouncementCard({ item }: Pick<FeedCardProps<"AnnouncementCard">, "item">) {
  const { id, action, dismissible } = item;
  const { generateTrackingId, trackingValues } = useFeedSectionContext();
  const { entityViewed, entityPressed } = useFeedTracking();
  const openUrl = useUrlNavigationHandler();
  const { dismissOnHome } = useConnectEmailBannerState();
  const { dismissAnnouncement } = useAnnouncementDismiss();
  const view = useRef<DisappearingViewHandle>(null);
  const [refusals, setRefusals] = useState(0);

  const entity = { entityId: id, entityType: EntityType.Announcement };
  const reportPress = (part: "press" | "dismiss") =>
    entityPressed({ item, entityId: `${id}_${part}`, entityType: EntityType.AnnouncementButton });
  const open = (link: ResourceAction | null | undefined) => {
    reportPress("press");
    const url = link?.url;
    if (url) safeFireAndForget(() => openUrl({ url }));
  };
  const dismiss = () => {
    reportPress("dismiss");
    dismissOnHome(id);
    return dismissAnnouncement({ sectionGid: trackingValues.sectionId, cardId: id });
  };
  const swipedAway = async () => {
    void view.current?.disappear();
    if (await dismiss()) return;
    view.current?.appear();
    setRefusals((count) => count + 1);
  };

  const content = <AnnouncementContent item={item} onButtonPress={open} onDismiss={() => void dismiss()} />;
  return (
    <TrackingPixel
      key={`feed_card_${id}`}
      id={generateTrackingId(entity)}
      onImpression={() => entityViewed({ ...entity, item })}
    >
      <DisappearingView ref={view} itemId={id}>
        {action ? (
          <SwipeToDismiss
            dismissable={!!dismissible}
            onDismiss={() => void swipedAway()}
            itemId={`${id} ${refusals}`}
          >
            <Touchable
              testID="FEED_ANNOUNCEMENT_CARD_ACTION_BUTTON"
              accessibilityRole="button"
              isListItem
              onPress={() => open(action)}
            >
              {content}
            </Touchable>
          </SwipeToDismiss>
        ) : (
          content
        )}
      </DisappearingView>
    </TrackingPixel>
  );
}
