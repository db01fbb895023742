import type { ReactElement } from "react";
import { PageType } from "@/core/currentPage/pageType";
import { Feed } from "@/features/feed/list/Feed";
import { useFeedScreen } from "@/features/feed/screens/useFeedScreen";

interface Props {
  feedId: string;
  /** Scrolls along. */
  above: ReactElement;
}

/** A feed as its screen shows it, without that screen. */
export default function FeedGallery({ feedId, above }: Props) {
  const { feedProps } = useFeedScreen({ id: feedId, pageType: PageType.FeedSection });
  return <Feed {...feedProps} headerComponent={above} />;
}
