import { useState } from "react";
import { FlatList, useWindowDimensions } from "react-native";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { BaseLayout } from "@/navigation/chrome/BaseLayout";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { Box } from "@/shared/components/box/Box";
import { Header } from "@/shared/components/header/Header";
import { MediaCarouselItemGestures } from "./MediaCarouselItemGestures";
import { MediaCarouselItemImage } from "./MediaCarouselItemImage";
import { isImageContentType, type ShownMediaItem } from "./mediaItems";
import { useMediaImpressionEvents, useMediaImpressionTracking, type ViewedMedia } from "./useMediaReports";
import { usePausableMedia } from "./usePausableMedia";
import { VideoPlayer } from "./VideoPlayer";

export interface MediaCarouselParams {
  productId: string;
  brokerId: string;
  media: readonly ShownMediaItem[];
  /** Which one to begin with. */
  index: number;
}

interface Props {
  route: { params: MediaCarouselParams };
}

/** A product's pictures and videos in full size. */
export function MediaCarouselScreen({ route: { params } }: Props) {
  const { media, productId, brokerId, index: first } = params;
  const { width } = useWindowDimensions();
  const { goBack } = useTovoNavigation();
  const [height, setHeight] = useState(0);
  const [current, setCurrent] = useState(first);
  const [isZoomed, setZoomed] = useState(false);
  const { pausables, playVideo, pauseVideo } = usePausableMedia({ media });
  const { onMediaItemVisible } = useMediaImpressionTracking({ productId, brokerId, listSize: media.length });
  const { send } = useActions(() => ({
    mediaViewed(viewed: ViewedMedia) {
      setCurrent(viewed.itemIndex);
      onMediaItemVisible(viewed, "media_carousel");
    },
  }));
  const viewability = useMediaImpressionEvents({
    productId,
    brokerId,
    playVideo,
    pauseVideo,
    onMediaViewed: send.mediaViewed,
  });
  const closeButton = {
    icon: "cross",
    accessibilityLabel: t("Header.CloseA11yLabel"),
    onPress: goBack,
  } as const;

  return (
    <BaseLayout screenName={PageType.Product} renderAfterInteraction={false}>
      <Header
        left={[closeButton]}
        title={
          media.length > 1
            ? t("Products.MediaCarousel.Position", { current: current + 1, total: media.length })
            : undefined
        }
        backgroundColor="bg-fill"
      />
      <Box flex={1} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
        {height > 0 && (
          <FlatList
            data={pausables}
            keyExtractor={({ id }) => id}
            renderItem={({ item, index }) => (
              <Box width={width} height={height} justifyContent="center" overflow="hidden">
                {isImageContentType(item) ? (
                  <MediaCarouselItemGestures
                    isGestureEnabled
                    onZoomIn={() => setZoomed(true)}
                    onZoomOut={() => setZoomed(false)}
                  >
                    <MediaCarouselItemImage alt={item.alt} image={item.image} />
                  </MediaCarouselItemGestures>
                ) : (
                  Math.abs(index - current) <= 1 && (
                    <VideoPlayer
                      item={item}
                      productId={productId}
                      brokerId={brokerId}
                      onPressPlay={playVideo}
                      onPressPause={pauseVideo}
                    />
                  )
                )}
              </Box>
            )}
            getItemLayout={(_, index) => ({ length: width, offset: width * index, index })}
            initialScrollIndex={first}
            horizontal
            pagingEnabled
            // A zoomed picture moves under the finger, not the list.
            scrollEnabled={!isZoomed}
            showsHorizontalScrollIndicator={false}
            windowSize={3}
            {...viewability}
          />
        )}
      </Box>
    </BaseLayout>
  );
}
