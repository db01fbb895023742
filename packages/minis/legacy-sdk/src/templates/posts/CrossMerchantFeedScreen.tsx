import type { NativeStackScreenProps } from "@react-navigation/native-stack";
import { useEffect, useRef } from "react";
import { useActions } from "@/core/state/hooks";
import { useRecommendedProductIds } from "../../data/useBuyer";
import { useMinisParams } from "../../hooks/MinisParamsProvider";
import { sortInitialItems } from "../sortInitialItems";
import { type ShoppablePostsRoutes, useShoppablePostsContext } from "./context";
import { PostFeed } from "./PostFeed";
import { usePosts } from "./usePosts";

type Props = NativeStackScreenProps<ShoppablePostsRoutes, "CrossMerchantFeed">;

/** Posts of many stores, the pressed one first. */
export function CrossMerchantFeedScreen({ navigation }: Props) {
  const { initialItems, fetchMoreByProductIds, rezeId } = useShoppablePostsContext();
  const externalID = useMinisParams().entryPointParams?.externalID;
  const recommended = useRef<string[]>([]);
  const { fetchRecommendedProductIds } = useRecommendedProductIds();
  const { send } = useActions(() => ({
    async recommend() {
      recommended.current = [...((await fetchRecommendedProductIds()) ?? [])];
    },
  }));
  useEffect(() => {
    // Without them the partner chooses by itself.
    send.recommend().catch(() => undefined);
  }, [send]);

  const { posts, loadMore } = usePosts(
    sortInitialItems(initialItems, externalID),
    fetchMoreByProductIds && (() => fetchMoreByProductIds(recommended.current)),
  );
  return (
    <PostFeed
      posts={posts}
      rezeId={rezeId}
      loadMore={loadMore}
      onProfilePress={(storeInfo) => navigation.navigate("MerchantGrid", { storeInfo })}
    />
  );
}
