import { signal } from "@preact/signals-react";
import type { ReactElement } from "react";
import { PageType } from "@/core/currentPage/pageType";
import { Feed } from "@/features/feed/list/Feed";
import type { FeedSection } from "@/features/feed/types";

interface Props {
  headerComponent: ReactElement;
}

const sections = signal<readonly FeedSection[]>([]);
const loading = signal(false);
const feedId = signal(undefined);

/** The page's list: the product itself, and below it what goes with it. */
// TODO(product): the recommendations.
export const ProductDetailsFeed = ({ headerComponent }: Props) => (
  <Feed
    pageType={PageType.Product}
    sections={sections}
    loading={loading}
    feedId={feedId}
    hideEmptyState
    containerTopPadding={0}
    headerComponent={headerComponent}
  />
);
