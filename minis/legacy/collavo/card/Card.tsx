import { Image, iconsMap, PressableAnimated, Text } from "@app/minis-legacy-sdk";
import { StyleSheet, View } from "react-native";
import type { BoardProduct, CanvasItem, Draft, Transforms } from "../board";
import { BottomGradient } from "./BottomGradient";
import { CardBackground } from "./CardBackground";
import { Composition } from "./Composition";
import { DraftThumbnail } from "./DraftThumbnail";
import { LikeCounter } from "./LikeCounter";
import { ProductPills } from "./ProductPills";
import { type CardVariant, isVariantOf, VariantLayout } from "./variants";

interface Props {
  title: string;
  imageUrl?: string | null;
  /** What is drawn until the picture is there. Without it there is the board's colour. */
  canvas?: Draft["canvas"];
  backgroundColor: string;
  likes: number;
  isLiked: boolean;
  boardId: number;
  variant: CardVariant;
  dimensions: { width: number; height: number };
  onPress?: () => void;
  onLongPress?: () => void;
  /** See `LikeCounter`. */
  onLikePress?: (boardId: number, isLiked: boolean) => unknown;
  /** Of a draft, what lies on its canvas. */
  products?: readonly (BoardProduct | Pick<CanvasItem, "id" | "imageUrl">)[];
  productCount?: number;
  isDraft?: boolean;
  transforms?: Transforms;
  canvasWidth?: number;
  isPrivate?: boolean;
}

/** A board wherever boards are listed. */
export function Card({
  title,
  imageUrl,
  canvas,
  backgroundColor,
  likes,
  isLiked,
  boardId,
  variant,
  dimensions,
  onPress,
  onLongPress,
  onLikePress,
  products = [],
  productCount = 0,
  isDraft = false,
  transforms = {},
  canvasWidth,
  isPrivate = false,
}: Props) {
  const isSmall = isVariantOf(VariantLayout.grid, variant);
  return (
    <View style={[styles.card, dimensions]}>
      <PressableAnimated
        accessibilityRole="button"
        accessibilityLabel={[title, isDraft && "draft", isPrivate && "private"].filter(Boolean).join(", ")}
        disabled={!onPress && !onLongPress}
        bounceOnPress={false}
        opacityOnPress={false}
        isListItem
        onPress={onPress}
        onLongPress={onLongPress}
        style={dimensions}
      >
        {isDraft ? (
          <DraftThumbnail
            backgroundColor={backgroundColor}
            items={products.filter((product) => "id" in product)}
            transforms={transforms}
            canvasWidth={canvasWidth}
          />
        ) : (
          <>
            <CardBackground color={backgroundColor} />
            {canvas && <Composition {...canvas} canvasWidth={canvas.width} width={dimensions.width} />}
            {imageUrl && (
              <Image source={{ uri: imageUrl }} resizeMode="cover" style={StyleSheet.absoluteFill} />
            )}
            <BottomGradient height={isSmall ? 100 : undefined} />
          </>
        )}
      </PressableAnimated>
      {(isDraft || isPrivate) && (
        <View style={styles.mark} pointerEvents="none">
          {isDraft ? (
            <Text variant="caption" maxFontSizeMultiplier={1.5} style={styles.white}>
              Draft
            </Text>
          ) : (
            <iconsMap.lock width={16} height={16} color="#ffffff" />
          )}
        </View>
      )}
      <View style={[styles.foot, isSmall && styles.smallFoot]} pointerEvents="box-none">
        <View style={styles.words} pointerEvents="none">
          {!isSmall && (
            <ProductPills
              products={products.filter((product) => "product_gid" in product)}
              productCount={productCount}
            />
          )}
          <Text
            variant={isSmall ? "bodySmallBold" : "sectionTitle"}
            numberOfLines={isSmall ? 1 : 2}
            maxFontSizeMultiplier={1.5}
            style={styles.white}
          >
            {title}
          </Text>
        </View>
        {!isDraft && (
          <LikeCounter
            variant={variant}
            isLiked={isLiked}
            likes={likes}
            onLikePress={onLikePress && ((liked) => onLikePress(boardId, liked))}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 16, overflow: "hidden" },
  mark: {
    position: "absolute",
    top: 8,
    right: 8,
    minHeight: 28,
    minWidth: 28,
    paddingHorizontal: 6,
    borderRadius: 14,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "rgba(0, 0, 0, 0.4)",
  },
  foot: {
    position: "absolute",
    left: 20,
    right: 20,
    bottom: 20,
    flexDirection: "row",
    alignItems: "flex-end",
    gap: 12,
  },
  smallFoot: { left: 12, right: 8, bottom: 8, alignItems: "center", gap: 4 },
  words: { flex: 1, gap: 12, alignItems: "flex-start" },
  white: { color: "#ffffff" },
});
