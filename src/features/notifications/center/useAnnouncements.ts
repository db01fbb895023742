import { useMemo } from "react";
import { HomeFeedDocument } from "@/features/feed/graphql/feeds.generated";
import { isFeedAnnouncementCard } from "@/features/feed/nodes/contentNodeTypes";
import { HOME_FEED_QUERY_VARIABLES } from "@/features/feed/prefetch";
import { toFeedSections } from "@/features/feed/sections/toFeedSections";
import { useQuery } from "@/network/hooks/useQuery";

/** How the section's id begins. */
const ANNOUNCEMENTS_SECTION_ID = "gid://tovoapp/HomeFeed/announcements/";

/** What the app announces in the home feed, as far as that has been loaded. */
export function useAnnouncements() {
  const { data } = useQuery(HomeFeedDocument, {
    variables: HOME_FEED_QUERY_VARIABLES,
    fetchPolicy: "cache-only",
  });
  const sections = data?.feed?.sections.nodes;
  return useMemo(() => {
    const section = toFeedSections(sections).find(({ id }) => id.startsWith(ANNOUNCEMENTS_SECTION_ID));
    const nodes = section && "items" in section ? section.items.nodes : undefined;
    return { section, items: nodes?.filter(isFeedAnnouncementCard) ?? [] };
  }, [sections]);
}
