import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { useMemo } from "react";
import { StatusBar } from "react-native";
import { useMinisParams } from "../../hooks/MinisParamsProvider";
import { CrossMerchantFeedScreen } from "./CrossMerchantFeedScreen";
import { ShoppablePostsContext, type ShoppablePostsProps, type ShoppablePostsRoutes } from "./context";
import { MerchantFeedScreen } from "./MerchantFeedScreen";
import { MerchantGridScreen } from "./MerchantGridScreen";

const Stack = createNativeStackNavigator<ShoppablePostsRoutes>();

/** Posts to buy from: of many stores where the mini was opened from the home feed, else of one. */
export function ShoppablePosts({
  initialItems,
  fetchMoreByProductIds,
  fetchMoreByRezeId,
  rezeId,
  renderHeader,
  renderItem,
  renderMedia,
  renderMediaFooter,
  onRezeLoaded,
}: ShoppablePostsProps) {
  const { entryPoint } = useMinisParams();
  const given = useMemo(
    () => ({
      initialItems,
      fetchMoreByProductIds,
      fetchMoreByRezeId,
      rezeId,
      renderHeader,
      renderItem,
      renderMedia,
      renderMediaFooter,
      onRezeLoaded,
    }),
    [
      initialItems,
      fetchMoreByProductIds,
      fetchMoreByRezeId,
      rezeId,
      renderHeader,
      renderItem,
      renderMedia,
      renderMediaFooter,
      onRezeLoaded,
    ],
  );
  return (
    <ShoppablePostsContext value={given}>
      <StatusBar barStyle="dark-content" />
      <Stack.Navigator
        initialRouteName={entryPoint?.location === "HOME_FEED" ? "CrossMerchantFeed" : "MerchantFeed"}
        screenOptions={{ headerShown: false }}
      >
        <Stack.Screen name="CrossMerchantFeed" component={CrossMerchantFeedScreen} />
        <Stack.Screen name="MerchantFeed" component={MerchantFeedScreen} />
        <Stack.Screen name="MerchantGrid" component={MerchantGridScreen} />
      </Stack.Navigator>
    </ShoppablePostsContext>
  );
}
