import { Box, type MinisParams, useMinisParams } from "@app/minis-legacy-sdk";
import { CrossMerchantShoppableVideos, type ShoppableVideo } from "@app/minis-legacy-sdk/templates";
import { useMemo, useState } from "react";
import { StatusBar } from "react-native";
import { tavridBrandFeedHandler } from "./brandFeed";
import type { AddShoppableVideos, FeedHandler } from "./feedHandler";
import { tavridHomeFeedHandler } from "./homeFeed";
import { parseExternalInfo } from "./ids";
import { tavridProductFeedHandler } from "./productFeed";

type OpenedWith = Pick<MinisParams, "entryPoint" | "entryPointParams">;

/** The films that the mini was opened with, and then more and more of the partner's. */
export function App() {
  const { entryPoint, entryPointParams } = useMinisParams();
  const [videos, setVideos] = useState(() => initialVideos({ entryPoint, entryPointParams }));
  const handler = useMemo(
    () =>
      feedHandlerOf({ entryPoint, entryPointParams }, (more) =>
        // The list leaves out what it has.
        setVideos((held) => [...held, ...more]),
      ),
    [entryPoint, entryPointParams],
  );

  return (
    <Box flex={1} backgroundColor="foregrounds-contrasting-inverted">
      <StatusBar barStyle="light-content" />
      <CrossMerchantShoppableVideos
        items={videos}
        fetchMore={handler?.fetchMoreVideos}
        buildAttribution={handler?.buildTavridAttribution}
      />
    </Box>
  );
}

function initialVideos({ entryPoint, entryPointParams }: OpenedWith): ShoppableVideo[] {
  if (entryPoint?.type !== "VIDEO_COLLECTION_V2") return [];
  const isOnHome = entryPoint.location === "HOME_FEED";
  const pressed = entryPointParams?.externalID;
  const videos = (entryPoint.collectionItems ?? []).map((item, index) => ({
    externalId: isOnHome ? `${item.externalId}:${index}` : (item.externalId ?? ""),
    videoUrl: item.video?.embeddedUrl ?? "",
    fallbackImageUrl: item.fallbackImage?.url,
    relatedProductsIds: (item.relatedProducts ?? []).map(({ productId }) => productId),
    rezeId: item.rezeId ?? "",
    isPressed: Boolean(pressed) && item.externalId === pressed,
  }));
  // On the home feed the list can't find the pressed one, whose id has got its place.
  return [...videos.filter(({ isPressed }) => isPressed), ...videos.filter(({ isPressed }) => !isPressed)];
}

function feedHandlerOf(
  { entryPoint, entryPointParams }: OpenedWith,
  addShoppableVideos: AddShoppableVideos,
): FeedHandler | undefined {
  const place = entryPointParams?.productGID ? "product_page" : "store_page";
  const location = entryPoint?.location.toLowerCase() ?? (entryPointParams?.externalID ? place : "");
  const opening = { ...entryPointParams, location, isByLink: !entryPoint };
  const items = entryPoint?.collectionItems ?? [];
  switch (location) {
    case "store_page":
      return tavridBrandFeedHandler(opening, addShoppableVideos);
    case "product_page":
      return tavridProductFeedHandler(opening, addShoppableVideos);
    case "home_feed": {
      const videoIds = items.flatMap(({ externalId }) => parseExternalInfo(externalId)?.videoId ?? []);
      return tavridHomeFeedHandler(location, videoIds, items.length, addShoppableVideos);
    }
    default:
      return undefined;
  }
}
