import { signal } from "@preact/signals-react";
import { PageType } from "@/core/currentPage/pageType";
import { FeedProvider } from "@/features/feed/context/FeedProvider";
import { FeedSectionProvider } from "@/features/feed/context/FeedSectionProvider";
import { AnnouncementWrappedCard } from "./AnnouncementWrappedCard";
import type { useAnnouncements } from "./useAnnouncements";

const homeFeedId = signal("home");

/** What the app has to say to everybody, above the user's own notifications. */
export function Announcements({ section, items }: ReturnType<typeof useAnnouncements>) {
  if (!section || items.length === 0) return null;
  return (
    <FeedProvider pageType={PageType.NotificationsCenter} feedId={homeFeedId}>
      <FeedSectionProvider section={section}>
        {items.map((item) => (
          <AnnouncementWrappedCard key={item.id} item={item} />
        ))}
      </FeedSectionProvider>
    </FeedProvider>
  );
}
