/*
 * Draws a post's photo across the full width of its box, puts a pressable mark on each link whose
 * product was found, and lays one product card over it. Which link is open is held by the parent,
 * and presses only ask for a change through onLinkPress. The load event of the photo and the
 * layout events of the box and the card bring in three sizes, from which the photo's height and
 * the card's place are worked out.
 */
import { Box, Image, ProductLink, useProducts } from "@app/minis-legacy-sdk";
import { useState } from "react";
import { type LayoutChangeEvent, Pressable, StyleSheet, type ViewStyle } from "react-native";
import Animated, { type AnimatedStyle } from "react-native-reanimated";
import { getProductLinkPosition } from "./getProductLinkPosition";
import { OverlayLink } from "./OverlayLink";
import type { MarrowbyLink, MarrowbyPost } from "./post";

interface Props {
  rezeId: string;
  post: MarrowbyPost;
  /** The one whose card shows. */
  openLink: MarrowbyLink | undefined;
  /** With nothing it closes the card. */
  onLinkPress: (link?: MarrowbyLink) => void;
  /** Of the card. */
  linkAnimatedStyle: AnimatedStyle<ViewStyle>;
}

interface Size {
  width: number;
  height: number;
}

const MARKER_SIZE = 32;
/**
 * The photo's height until both its own size and the box's width are known.
 */
const FIRST_HEIGHT = 500;
const CARD_WIDTH = 280;
/**
 * A card has to be laid out before it has a size to be placed by. Until then it is rendered here,
 * where the box's hidden overflow cuts it off.
 */
const OUT_OF_SIGHT = { left: -4000, top: 0 };

/**
 * A missing, null, empty or zero remote_id gives undefined, and such a link is neither asked for
 * nor marked.
 */
const productIdOf = ({ product }: MarrowbyLink) =>
  product?.remote_id ? `gid://corvane/Product/${product.remote_id}` : undefined;

const sizeIn = ({ nativeEvent: { layout } }: LayoutChangeEvent): Size => ({
  width: layout.width,
  height: layout.height,
});

/** A photo with marks where products are. A press on one shows the product. */
export function TaggedMarrowbyImage({ rezeId, post, openLink, onLinkPress, linkAnimatedStyle }: Props) {
  // A link without a product id flattens away as an empty array, and the Set asks only once for a
  // product that is tagged twice.
  const { products } = useProducts(
    [...new Set(post.links.flatMap((link) => productIdOf(link) ?? []))],
    rezeId,
  );
  const [box, setBox] = useState<Size>();
  const [card, setCard] = useState<Size>();
  /** Null for one that didn't load. */
  const [photo, setPhoto] = useState<Size | null>();
  // Has to stay below the hooks, which must run in the same order at each render.
  if (photo === null) return null;

  // Keeps the photo's proportions: one of 1000 by 500 in a box 300 wide becomes 500 * 300 / 1000 =
  // 150 high.
  const height = photo && box ? (photo.height * box.width) / photo.width : FIRST_HEIGHT;
  const productOf = (link: MarrowbyLink) => products?.find(({ id }) => id === productIdOf(link));
  // Links are matched by id, not by object. If two links share the open id, others isn't empty and
  // no card is shown.
  const [open, ...others] = post.links.filter(({ id }) => id === openLink?.id);
  const openProduct = open && !others.length && productOf(open);

  return (
    <Box
      testID="marrowby-post"
      overflow="hidden"
      onLayout={(event) => setBox(sizeIn(event))}
      style={styles.box}
    >
      <Pressable accessible={false} onPress={() => onLinkPress()}>
        <Image
          testID="marrowby-photo"
          source={{ uri: post.main_image_url }}
          onLoad={setPhoto}
          onError={() => setPhoto(null)}
          style={{ width: "100%", height }}
        />
      </Pressable>
      {post.links.map((link) => {
        // Undefined while the products load and for one that the store didn't return; the link has
        // no mark then.
        const product = productOf(link);
        return (
          product && (
            <OverlayLink
              key={link.id}
              link={link}
              label={product.title ?? ""}
              size={MARKER_SIZE}
              isActive={link.id === openLink?.id}
              onPress={() => onLinkPress(link.id === openLink?.id ? undefined : link)}
            />
          )
        );
      })}
      {openProduct && (
        <Box
          onLayout={(event) => setCard(sizeIn(event))}
          style={[
            styles.card,
            { maxWidth: box && box.width - 8 },
            card && box ? getProductLinkPosition(MARKER_SIZE, open, card, { ...box, height }) : OUT_OF_SIGHT,
          ]}
        >
          <Animated.View style={linkAnimatedStyle}>
            <ProductLink product={openProduct} rezeId={rezeId} />
          </Animated.View>
        </Box>
      )}
    </Box>
  );
}

const styles = StyleSheet.create({
  box: { borderRadius: 24 },
  card: { position: "absolute", width: CARD_WIDTH, zIndex: 1 },
});
