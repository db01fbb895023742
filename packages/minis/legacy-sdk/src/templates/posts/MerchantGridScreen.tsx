import { Box, FastImageBox, PressableAnimated, useMinisDimensions } from "@app/minis-sdk";
import type { NativeStackScreenProps } from "@react-navigation/native-stack";
import { useEffect } from "react";
import { FlatList } from "react-native";
import { resizeImage } from "../../basics/resizeImage";
import { CrossMerchantGridHeader } from "./CrossMerchantGridHeader";
import { type ShoppablePostsRoutes, useShoppablePostsContext } from "./context";
import { usePosts } from "./usePosts";

type Props = NativeStackScreenProps<ShoppablePostsRoutes, "MerchantGrid">;

const COLUMNS = 3;
const GAP = 2;
/** They fill a screen. */
const ENOUGH_POSTS = 15;

/** The pictures of one store. A press opens them as a feed. */
export function MerchantGridScreen({ navigation, route }: Props) {
  const { storeInfo } = route.params;
  const { fetchMoreByRezeId } = useShoppablePostsContext();
  const { width } = useMinisDimensions();
  const side = (width - (COLUMNS - 1) * GAP) / COLUMNS;
  const { posts, loadMore } = usePosts([], fetchMoreByRezeId && (() => fetchMoreByRezeId(storeInfo.id)));
  useEffect(() => {
    if (posts.length < ENOUGH_POSTS) void loadMore();
  }, [posts, loadMore]);

  return (
    <Box testID="shoppable-posts" flex={1} backgroundColor="backgrounds-regular">
      <CrossMerchantGridHeader storeInfo={storeInfo} />
      <FlatList
        data={posts}
        keyExtractor={({ externalId }) => externalId}
        numColumns={COLUMNS}
        columnWrapperStyle={{ gap: GAP }}
        ItemSeparatorComponent={RowGap}
        onEndReached={loadMore}
        renderItem={({ item: { externalId, image, storeInfo: ownStore }, index }) => (
          <PressableAnimated
            accessibilityRole="imagebutton"
            accessibilityLabel={image.altText || `Post ${index + 1}`}
            onPress={() =>
              navigation.navigate("MerchantFeed", {
                externalID: externalId,
                initialItems: posts,
                rezeGID: ownStore?.id ?? storeInfo.id,
              })
            }
          >
            <Box width={side} height={side} backgroundColor="backgrounds-subdued">
              <FastImageBox source={{ uri: resizeImage(image.url, side) }} width="100%" height={side} />
            </Box>
          </PressableAnimated>
        )}
      />
    </Box>
  );
}

const RowGap = () => <Box height={GAP} />;
