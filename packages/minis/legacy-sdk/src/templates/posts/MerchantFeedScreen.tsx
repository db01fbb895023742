import { Box } from "@app/minis-sdk";
import type { NativeStackScreenProps } from "@react-navigation/native-stack";
import { useEffect } from "react";
import { useActions } from "@/core/state/hooks";
import { useReze } from "../../data/useReze";
import { useMinisParams } from "../../hooks/MinisParamsProvider";
import { sortInitialItems } from "../sortInitialItems";
import { BackButton } from "./CrossMerchantGridHeader";
import { type ShoppablePostsRoutes, useShoppablePostsContext } from "./context";
import { PostFeed } from "./PostFeed";
import { useMinisMerchantBottomSheet } from "./useMinisMerchantBottomSheet";
import { usePosts } from "./usePosts";

type Props = NativeStackScreenProps<ShoppablePostsRoutes, "MerchantFeed">;

/** Posts of one store, the pressed one first. A press on the store tells more of it. */
export function MerchantFeedScreen({ navigation, route: { params } }: Props) {
  const { fetchMoreByRezeId, onRezeLoaded, ...context } = useShoppablePostsContext();
  const { entryPointParams } = useMinisParams();
  const rezeId = params?.rezeGID ?? context.rezeId;
  const externalID = params ? params.externalID : entryPointParams?.externalID;
  const { posts, loadMore } = usePosts(
    sortInitialItems(params?.initialItems ?? context.initialItems, externalID),
    fetchMoreByRezeId && (() => fetchMoreByRezeId(rezeId)),
  );

  const { reze } = useReze(rezeId);
  const { showBottomSheet, bottomSheet } = useMinisMerchantBottomSheet(reze);
  const { send } = useActions(() => ({ tell: () => reze && onRezeLoaded?.(reze) }));
  const loadedId = reze?.id;
  useEffect(() => {
    if (loadedId) send.tell();
  }, [loadedId, send]);

  return (
    <>
      <PostFeed
        posts={posts}
        rezeId={rezeId}
        loadMore={loadMore}
        onProfilePress={showBottomSheet}
        header={
          navigation.canGoBack() && (
            <Box paddingHorizontal="xs-s" alignItems="flex-start">
              <BackButton />
            </Box>
          )
        }
      />
      {bottomSheet}
    </>
  );
}
