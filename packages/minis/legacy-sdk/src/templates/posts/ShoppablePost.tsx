import { Box, FastImageBox, mainColorOf, ReanimatedBox, useTheme } from "@app/minis-sdk";
import { LinearGradient } from "expo-linear-gradient";
import { memo, type ReactNode, useEffect, useState } from "react";
import { FadeInDown } from "react-native-reanimated";
import { resizeImage } from "../../basics/resizeImage";
import { ExpandableText } from "./ExpandableText";
import type { StoreInfo } from "./MinisMerchantBottomSheet";
import { type RelatedProduct, RelatedProductsList } from "./RelatedProductsList";

/** As the mini gives it. */
export interface PostItem {
  /** The partner's id of it. */
  externalId: string;
  image: { url: string; altText?: string | null };
  description?: string | null;
  relatedProductsIds: readonly string[];
  /** Of its store. */
  rezeId?: string | null;
  storeInfo?: StoreInfo | null;
  /** Null until they have loaded. */
  relatedProducts?: readonly RelatedProduct[] | null;
}

export interface ShoppablePostProps {
  post: PostItem;
  rezeId?: string;
  /** In place of the picture. */
  renderMedia?: (shown: { item: PostItem }) => ReactNode;
  /** In place of the caption. */
  renderMediaFooter?: (shown: { item: PostItem }) => ReactNode;
}

const MEDIA_HEIGHT = 469;
const GRADIENT_HEIGHT = 300;
/** So far the picture's colour reaches beyond its lower edge. */
const OVERHANG = 50;
const stops = [0, 0.4, 0.8, 1] as const;

/** A picture that fades into its own colour, with its products and caption. */
export const ShoppablePost = memo(function ShoppablePost({
  post,
  rezeId,
  renderMedia,
  renderMediaFooter,
}: ShoppablePostProps) {
  const { spacing } = useTheme();
  const { externalId, image, description, relatedProductsIds, relatedProducts } = post;
  const color = usePictureColor(image.url);
  // What follows stays in its place.
  if (!color) return <Box height={MEDIA_HEIGHT} />;

  const clear = `${color}00`;
  return (
    <ReanimatedBox testID={`post-${externalId}`} entering={FadeInDown}>
      <Box>
        {renderMedia ? (
          renderMedia({ item: post })
        ) : (
          <FastImageBox
            source={{ uri: resizeImage(image.url, MEDIA_HEIGHT) }}
            accessibilityLabel={image.altText ?? undefined}
            width="100%"
            height={MEDIA_HEIGHT}
          />
        )}
        {relatedProductsIds.length > 0 && (
          <>
            <Box
              testID="related-products-list-gradient"
              pointerEvents="none"
              height={GRADIENT_HEIGHT}
              style={{ marginTop: OVERHANG - GRADIENT_HEIGHT }}
            >
              <LinearGradient colors={[clear, clear, color, color]} locations={stops} style={{ flex: 1 }} />
            </Box>
            <RelatedProductsList
              products={relatedProducts}
              rezeId={rezeId}
              style={{ position: "absolute", left: 0, right: 0, bottom: spacing.s, overflow: "visible" }}
            />
          </>
        )}
      </Box>
      {renderMediaFooter
        ? renderMediaFooter({ item: post })
        : !!description && (
            <Box paddingHorizontal="gutter" marginTop="s">
              <ExpandableText text={description} />
            </Box>
          )}
    </ReanimatedBox>
  );
});

const GREY = "#c3c3c3";
/** A post doesn't wait any longer for its colour. */
const PATIENCE = 1500;

/** Undefined until it is known. The one of the picture before stays until then. */
function usePictureColor(url: string) {
  const [color, setColor] = useState<string>();
  useEffect(() => {
    let isOver = false;
    const choose = (chosen: string) => {
      if (!isOver) setColor(chosen);
      isOver = true;
    };
    const timer = setTimeout(choose, PATIENCE, GREY);
    mainColorOf(url).then(choose, () => choose(GREY));
    return () => {
      isOver = true;
      clearTimeout(timer);
    };
  }, [url]);
  return color;
}
