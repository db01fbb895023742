import { type ReactElement, useRef } from "react";
import type { SharedValue } from "react-native-reanimated";
import { PageType } from "@/core/currentPage/pageType";
import { useOnValueChange } from "@/core/state/hooks";
import type { FeedListHandle } from "@/features/feed/context/FeedContext";
import { Feed } from "@/features/feed/list/Feed";
import { useFeedQuery } from "@/features/feed/query/useFeedQuery";
import { useProductDetails } from "@/features/product/context";
import { TovoSpinner } from "@/shared/components/buttons/Spinner";
import { getFeedContext } from "./feedContext";

interface Props {
  headerComponent: ReactElement;
  /** Gets how far the page is scrolled. */
  scrollY: SharedValue<number>;
}

/** The page's list: the product itself, and below it what goes with it. */
export function ProductDetailsFeed({ headerComponent, scrollY }: Props) {
  const { product, reze, route, feedDeferred } = useProductDetails();
  const { params = {} as NonNullable<typeof route.value.params> } = route.value;
  const product_id = product.value?.id ?? params.productId ?? "";
  const broker_id = reze.value?.id ?? params.brokerId ?? "";
  const feed = useFeedQuery({
    id: "pdp",
    args: JSON.stringify({ product_id, broker_id, recommendation_context: getFeedContext(params) }),
    queryOptions: { skip: !product_id || !broker_id || feedDeferred.value },
  });
  const list = useRef<FeedListHandle>(null);
  // Who comes here again by another way looks for the product, not for where they had scrolled to.
  useOnValueChange(route.value.params, () => list.current?.scrollToTop());
  return (
    <Feed
      {...feed}
      listRef={list}
      pageType={PageType.Product}
      onEndReached={feed.queryActions.fetchMore}
      loadingComponent={<TovoSpinner />}
      hideEmptyState
      containerTopPadding={0}
      scrollY={scrollY}
      headerComponent={headerComponent}
    />
  );
}
