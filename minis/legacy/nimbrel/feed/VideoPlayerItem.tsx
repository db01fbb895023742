/*
 * Draws the page of one film: the player, and over it a gradient, the store, badges, products and
 * a progress bar. Store and products are looked up here by the record's ids and handed to the
 * overlays. The player and the bar share one progress value, so the bar can move without this page
 * rendering again.
 */
import { Box, ProductLinkRoom, useProducts, useReze, useSafeAreaInsets } from "@app/minis-legacy-sdk";
import { VideoPage } from "@app/minis-legacy-sdk/templates";
import { useSharedValue } from "react-native-reanimated";
import { getVideoBadgesList } from "../overlays/getVideoBadgesList";
import { ProductsList } from "../overlays/ProductsList";
import { RezeInfo } from "../overlays/RezeInfo";
import { VideoBadges } from "../overlays/VideoBadges";
import type { VideoRecord } from "../videos/records";
import { VideoGradient } from "./VideoGradient";
import { VideoProgress } from "./VideoProgress";

interface Props {
  data: VideoRecord;
  index: number;
  isActive: boolean;
  /**
   * Already true for a film that never has sound, whatever the feed's switch says.
   */
  isMuted: boolean;
  /** For all films of the feed. One that never has sound has no switch. */
  setIsMuted?: (isMuted: boolean) => void;
  /**
   * May be called more than once, as VideoList reports only the first call for a film.
   */
  handleVideoLoad: () => void;
  /** Each time the film comes to its end. */
  handleVideoEnd: () => void;
}

/**
 * A single array for films without products, so that useProducts gets the same argument at each
 * render and not a new empty one.
 */
const noProducts: readonly string[] = [];

export function VideoPlayerItem({
  data,
  index,
  isActive,
  isMuted,
  setIsMuted,
  handleVideoLoad,
  handleVideoEnd,
}: Props) {
  const { id: videoId, rezeGID, videoUrl, posterUrl, productIds } = data;
  // Added to the overlays' padding to keep them clear of the screen's lower edge: an inset of 34
  // gives 34 + 16 = 50.
  const { bottom } = useSafeAreaInsets();
  const progress = useSharedValue(0);
  // By itself: it stays while the film gets other products.
  const { reze } = useReze(rezeGID, "cache-first");
  const { products } = useProducts(productIds ?? noProducts, rezeGID);
  // Worked out once, so that the store's row and the products get the same badges.
  const videoBadges = getVideoBadgesList(data);

  return (
    <VideoPage
      source={{ uri: videoUrl }}
      poster={posterUrl}
      isCurrent={isActive}
      isMuted={isMuted}
      progress={progress}
      onLoad={handleVideoLoad}
      onEnd={handleVideoEnd}
    >
      <VideoGradient />
      <Box
        pointerEvents="box-none"
        position="absolute"
        bottom={0}
        left={0}
        right={0}
        gap="xs"
        style={{ paddingBottom: bottom + 16 }}
      >
        <RezeInfo
          storeInfo={reze}
          videoId={videoId}
          videoBadges={videoBadges}
          isMuted={isMuted}
          setIsMuted={setIsMuted}
        />
        <VideoBadges videoData={data} videoIndex={index} />
        <ProductLinkRoom>
          <ProductsList
            products={products}
            rezeGID={rezeGID}
            videoId={videoId}
            index={index}
            videoBadges={videoBadges}
          />
        </ProductLinkRoom>
      </Box>
      <VideoProgress progress={progress} />
    </VideoPage>
  );
}
