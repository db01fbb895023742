import { useState } from "react";
import { GestureDetector, usePanGesture } from "react-native-gesture-handler";
import { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { FADE_ANIMATION } from "@/core/theme/motion";
import { isSwipedAway } from "@/core/theme/swipeAway";
import type { ShownMediaItem } from "@/features/product/media/mediaItems";
import { useMediaImpressionTracking, type ViewedMedia } from "@/features/product/media/useMediaReports";
import { BaseLayout } from "@/navigation/chrome/BaseLayout";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { Header } from "@/shared/components/header/Header";
import { useBackHandler } from "@/shared/components/keyboard/useBackHandler";
import { BROWSER_SCROLLING } from "@/shared/components/touchable/browserScrolling";
import { MediaCarousel } from "./MediaCarousel";
import type { Frame } from "./zoom";

export interface MediaCarouselParams {
  productId: string;
  brokerId: string;
  media: readonly ShownMediaItem[];
  /** Which one to begin with. */
  index: number;
  /** Where that one stood on the screen: it grows out of there. */
  from?: Frame;
}

interface Props {
  route: { params: MediaCarouselParams };
}

/** A product's pictures and videos in full size. Pulled down, it closes. */
export function MediaCarouselScreen({ route: { params } }: Props) {
  const { media, productId, brokerId, index, from } = params;
  const { goBack } = useTovoNavigation();
  const [isZoomed, setZoomed] = useState(false);
  const pageOffset = useSharedValue(0);
  const { onMediaItemVisible } = useMediaImpressionTracking({ productId, brokerId, listSize: media.length });
  const { send } = useActions(() => ({
    mediaViewed: (viewed: ViewedMedia) => onMediaItemVisible(viewed, "media_carousel"),
    close() {
      goBack();
      return true;
    },
  }));
  useBackHandler(send.close);

  const pull = usePanGesture({
    [BROWSER_SCROLLING]: "pan-x",
    // A zoomed picture is what moves.
    enabled: !isZoomed,
    maxPointers: 1,
    activeOffsetY: 12,
    failOffsetX: [-12, 12],
    onUpdate: ({ translationY }) => pageOffset.set(Math.min(0, -translationY)),
    onDeactivate: ({ translationY, velocityY, canceled }) => {
      if (!canceled && isSwipedAway(translationY, velocityY)) scheduleOnRN(send.close);
      else pageOffset.set(withTiming(0, FADE_ANIMATION));
    },
  });
  const pulled = useAnimatedStyle(() => ({
    opacity: 1 + pageOffset.get() / 400,
    transform: [{ translateY: -pageOffset.get() }],
  }));

  return (
    <BaseLayout screenName={PageType.Product} renderAfterInteraction={false}>
      <Header
        left={[{ icon: "cross", accessibilityLabel: t("Header.CloseA11yLabel"), onPress: send.close }]}
        backgroundColor="bg-fill"
      />
      <GestureDetector gesture={pull}>
        <ReanimatedBox flex={1} style={pulled}>
          <MediaCarousel
            media={media}
            productId={productId}
            brokerId={brokerId}
            first={index}
            from={from}
            onMediaViewed={send.mediaViewed}
            onZoomChange={setZoomed}
            pageOffset={pageOffset}
          />
        </ReanimatedBox>
      </GestureDetector>
    </BaseLayout>
  );
}
