import { Box } from "@app/minis-sdk";
import { type ReactNode, useMemo } from "react";
import { FlatList } from "react-native";
import { useProducts } from "../../data/useProducts";
import { useShoppablePostsContext } from "./context";
import type { StoreInfo } from "./MinisMerchantBottomSheet";
import { type PostItem, ShoppablePost } from "./ShoppablePost";
import { ShoppablePostsHeader } from "./ShoppablePostsHeader";

interface Props {
  posts: readonly PostItem[];
  /** The store of posts that name none. */
  rezeId: string;
  loadMore: () => void;
  /** On the store above a post, once it is known. */
  onProfilePress: (storeInfo: StoreInfo) => void;
  /** Stands above the list. */
  header?: ReactNode;
}

/** Posts below each other. */
export const PostFeed = ({ posts, rezeId, loadMore, onProfilePress, header }: Props) => (
  <Box testID="shoppable-posts" flex={1} backgroundColor="backgrounds-regular">
    {header}
    <FlatList
      testID="shoppable-posts-flat-list"
      data={posts}
      keyExtractor={({ externalId }) => externalId}
      renderItem={({ item, index }) => <FeedPost post={item} {...{ rezeId, index, onProfilePress }} />}
      ItemSeparatorComponent={Gap}
      contentContainerStyle={{ paddingBottom: 32 }}
      initialNumToRender={2}
      onEndReached={loadMore}
      onEndReachedThreshold={0.5}
    />
  </Box>
);

const Gap = () => <Box marginVertical="xs" />;

interface PostProps extends Pick<Props, "rezeId" | "onProfilePress"> {
  post: PostItem;
  index: number;
}

function FeedPost({ post, rezeId, index, onProfilePress }: PostProps) {
  const { renderHeader, renderItem, renderMedia, renderMediaFooter } = useShoppablePostsContext();
  const { reze, products } = useProducts(post.relatedProductsIds, post.rezeId || rezeId);
  const item = useMemo(
    () => ({ ...post, storeInfo: reze, relatedProducts: products }),
    [post, reze, products],
  );
  return (
    <>
      {renderHeader ? (
        renderHeader()
      ) : (
        <ShoppablePostsHeader
          storeInfo={reze}
          loading={!reze}
          onProfilePress={() => reze && onProfilePress(reze)}
        />
      )}
      {renderItem ? (
        renderItem({ item, index })
      ) : (
        <ShoppablePost
          post={item}
          rezeId={reze?.id}
          renderMedia={renderMedia}
          renderMediaFooter={renderMediaFooter}
        />
      )}
    </>
  );
}
