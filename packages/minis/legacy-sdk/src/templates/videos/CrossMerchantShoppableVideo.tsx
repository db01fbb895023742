import type { MiniAttribution } from "@app/minis-platform";
import { Box, useTheme } from "@app/minis-sdk";
import { type ReactNode, useCallback } from "react";
import { useSharedValue } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useProducts } from "../../data/useProducts";
import { type RelatedProduct, RelatedProductsList } from "../posts/RelatedProductsList";
import { useMinisMerchantBottomSheet } from "../posts/useMinisMerchantBottomSheet";
import { Shade } from "./Shade";
import { ShoppableVideoHeader } from "./ShoppableVideoHeader";
import { VideoPage, type VideoPageProps } from "./VideoPage";
import { VideoProgressIndicator } from "./VideoProgressIndicator";

export interface ShoppableVideo {
  /** The partner's id of it. */
  externalId: string;
  videoUrl: string;
  /** Shows where the film can't. */
  fallbackImageUrl?: string | null;
  relatedProductsIds: readonly string[];
  /** Empty where the partner doesn't tell. */
  rezeId?: string | null;
}

/** What a mini draws in place of parts of the page. */
export interface ShoppableVideoParts<Item> {
  /** In place of the film. */
  renderMedia?: (page: { item: Item }) => ReactNode;
  /** In place of the store above. */
  renderMediaHeader?: (page: { item: Item }) => ReactNode;
  /** In place of the products below. */
  renderMediaFooter?: (page: { item: Item }) => ReactNode;
  /** Tells from which film an order came. */
  buildAttribution?: (
    item: Item,
    product: RelatedProduct,
    rezeId: string | undefined,
  ) => MiniAttribution | undefined;
}

interface Props<Item> extends ShoppableVideoParts<Item> {
  item: Item;
  isPlaying: boolean;
  /** For all pages alike. */
  isMuted: boolean;
  onMutePress: () => void;
  /** How the film is shown, where it isn't as usual. */
  film?: Pick<VideoPageProps, "backdrop" | "isPaused" | "onPausedChange" | "resizeMode">;
}

/** A film with its store above and its products below. */
export function CrossMerchantShoppableVideo<Item extends ShoppableVideo>({
  item,
  isPlaying,
  isMuted,
  onMutePress,
  film,
  renderMedia,
  renderMediaHeader,
  renderMediaFooter,
  buildAttribution,
}: Props<Item>) {
  const { top, bottom } = useSafeAreaInsets();
  const { spacing } = useTheme();
  const progress = useSharedValue(0);
  const { loading, reze, products } = useProducts(item.relatedProductsIds, item.rezeId);
  const { showBottomSheet, bottomSheet } = useMinisMerchantBottomSheet(reze);
  const attribute = useCallback(
    (product: RelatedProduct, rezeId: string | undefined) => buildAttribution?.(item, product, rezeId),
    [buildAttribution, item],
  );

  return (
    <Box flex={1}>
      {renderMedia ? (
        renderMedia({ item })
      ) : (
        <VideoPage
          source={{ uri: item.videoUrl }}
          poster={item.fallbackImageUrl}
          isCurrent={isPlaying}
          isMuted={isMuted}
          progress={progress}
          {...film}
        />
      )}
      <Box
        position="absolute"
        top={0}
        left={0}
        right={0}
        pointerEvents="box-none"
        style={{ paddingTop: top }}
      >
        <Shade from="top" />
        {renderMediaHeader ? (
          renderMediaHeader({ item })
        ) : (
          <ShoppableVideoHeader
            loading={loading && !reze}
            storeInfo={reze}
            isMuted={isMuted}
            onMutePress={onMutePress}
            onPress={showBottomSheet}
          />
        )}
      </Box>
      <Box position="absolute" bottom={0} left={0} right={0} pointerEvents="box-none">
        <Shade from="bottom" />
        {renderMediaFooter ? (
          renderMediaFooter({ item })
        ) : (
          <>
            <RelatedProductsList
              products={products}
              rezeId={reze?.id}
              buildAttribution={attribute}
              style={{ marginBottom: spacing.s }}
            />
            <VideoProgressIndicator currentProgress={progress} />
            <Box height={bottom} />
          </>
        )}
      </Box>
      {bottomSheet}
    </Box>
  );
}
