import {
  Box,
  Image,
  ProductLinkRoom,
  useSafeAreaInsets,
  useTheme,
  type VideoHandle,
} from "@app/minis-legacy-sdk";
import {
  type RelatedProduct,
  RelatedProductsList,
  Shade,
  VideoPage,
  VideoProgressIndicator,
} from "@app/minis-legacy-sdk/templates";
import { useRef } from "react";
import { StyleSheet } from "react-native";
import { GestureDetector } from "react-native-gesture-handler";
import { useSharedValue } from "react-native-reanimated";
import { type Item, imageDisplay, isVideoItem, videoDisplay } from "../items/item";
import { Caption } from "./Caption";
import { ItemHeader, type ItemHeaderProps } from "./ItemHeader";
import { ProductLink } from "./ProductLink";
import { useMediaDimension } from "./useMediaDimension";
import { useScrubbing } from "./useScrubbing";

export interface ShoppableListItemProps extends Pick<ItemHeaderProps, "reze" | "showRezeLink"> {
  item: Item;
  /** The post names some. */
  hasProducts: boolean;
  /** Null until they have loaded. */
  products: readonly RelatedProduct[] | null;
  /** The one on the screen. */
  isCurrent: boolean;
  /** By the shopper. */
  isPaused: boolean;
  isMuted: boolean;
  /** On the film. */
  onPress: () => void;
  onVolumePress: () => void;
}

/** A photo or film with whose it is above, and its caption and products below. */
export function ShoppableListItem({
  item,
  hasProducts,
  products,
  reze,
  showRezeLink,
  isCurrent,
  isPaused,
  isMuted,
  onPress,
  onVolumePress,
}: ShoppableListItemProps) {
  const { bottom } = useSafeAreaInsets();
  const { spacing } = useTheme();
  const dimension = useMediaDimension(item);
  const progress = useSharedValue(0);
  const film = useRef<VideoHandle>(null);
  const { scrub, setDuration } = useScrubbing({ film, progress });
  const picture = imageDisplay(item);
  const filmAddress = isVideoItem(item) && videoDisplay(item);

  return (
    <Box flex={1} alignItems="center" justifyContent="center">
      {filmAddress ? (
        <GestureDetector gesture={scrub}>
          <Box collapsable={false} {...dimension}>
            <VideoPage
              ref={film}
              source={{ uri: filmAddress }}
              poster={picture}
              isCurrent={isCurrent}
              isPaused={isPaused}
              onPausedChange={onPress}
              isMuted={isMuted}
              progress={progress}
              onLoad={({ duration }) => setDuration(duration)}
            />
          </Box>
        </GestureDetector>
      ) : (
        picture && <Image source={{ uri: picture }} resizeMode="contain" style={StyleSheet.absoluteFill} />
      )}
      <ItemHeader
        item={item}
        reze={reze}
        showRezeLink={showRezeLink}
        isMuted={isMuted}
        onVolumePress={filmAddress ? onVolumePress : undefined}
      />
      <Box pointerEvents="box-none" gap="s" style={[styles.below, { paddingBottom: bottom }]}>
        <Shade from="bottom" />
        {!!item.caption_text && <Caption text={item.caption_text} />}
        {hasProducts && (
          <ProductLinkRoom style={{ marginBottom: filmAddress ? 0 : spacing.s }}>
            <RelatedProductsList
              products={products}
              renderProduct={(product) => (
                <ProductLink
                  item={item}
                  hotspotItem={item.hotspots?.find(({ product_gid }) => product_gid === product.id)}
                  product={product}
                />
              )}
            />
          </ProductLinkRoom>
        )}
        {filmAddress && <VideoProgressIndicator currentProgress={progress} />}
      </Box>
    </Box>
  );
}

const styles = StyleSheet.create({ below: { position: "absolute", left: 0, right: 0, bottom: 0 } });
