/*
 * Lists the pictures of the focused product as thumbnails, lets the user choose the one on the
 * canvas, and links to the product's page. The pictures come from the outfit context, which an
 * effect asks to load them; the names come from a query of this component. A choice goes back to
 * the context, and the frame around a thumbnail follows the mediaId of the item.
 */
import {
  Image,
  resizeImageUrlForPixelRatio,
  Text,
  Touchable,
  useMinisQuery,
  useReportInteraction,
  useTovoActions,
} from "@app/minis-legacy-sdk";
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import type { CanvasItem } from "../board";
import { MAX_MEDIA, useOutfitContext } from "../canvas/OutfitProvider";
import { CollavoProductMediaDocument } from "../canvas/productMedia.generated";
import { customTheme } from "../theme";
import { ActionButton } from "./ActionButton";

/**
 * Side of a thumbnail in points; it sets the size of the requested picture, the frame and the room
 * kept for the row.
 */
const THUMBNAIL = 32;

interface Props {
  item: CanvasItem;
  onDonePress: () => void;
}

/** The pictures of the product in focus, and the way to its page. */
export function ProductBar({ item, onDonePress }: Props) {
  const { id: productId, rezeId, mediaId } = item;
  const { mediaByProduct, updateMediaList, updateSelectedMedia } = useOutfitContext();
  // Runs again when the product changes. Until the context has the list, the row of thumbnails is
  // empty.
  useEffect(() => void updateMediaList(rezeId, productId), [updateMediaList, rezeId, productId]);
  // Only the two names are read from this answer. Until it comes, a space stands for each, which
  // keeps the lines at their height.
  const { data } = useMinisQuery(CollavoProductMediaDocument, {
    variables: { rezeId, productId, first: MAX_MEDIA },
  });
  const { navigateToProduct } = useTovoActions();
  const reportInteraction = useReportInteraction();
  return (
    <View style={styles.bar}>
      <View style={styles.product}>
        <View style={styles.thumbnails}>
          {mediaByProduct[productId]?.map(({ id, image: { url } }, index) => (
            <Touchable
              key={id}
              accessibilityLabel={`Photo ${index + 1}`}
              aria-selected={id === mediaId}
              hitSlop={{ top: 12, bottom: 4, left: 4, right: 4 }}
              style={[styles.frame, id === mediaId && styles.selected]}
              onPress={() => {
                reportInteraction({ interactionType: "product_bar_photo_tapped", interactionValue: id });
                // The index goes along with url and id, so it has to be the position in the
                // context's own list, as it is here.
                updateSelectedMedia(productId, index, url, id);
              }}
            >
              <Image
                source={{ uri: resizeImageUrlForPixelRatio(url, THUMBNAIL) }}
                resizeMode="cover"
                style={styles.thumbnail}
              />
            </Touchable>
          ))}
        </View>
        <Touchable accessibilityRole="link" onPress={() => void navigateToProduct({ productId })}>
          <Text variant="badge" numberOfLines={1} style={styles.text}>
            {data?.reze?.name ?? " "}
          </Text>
          <Text variant="badge" numberOfLines={1} style={styles.text}>
            {data?.reze?.product?.title ?? " "}
          </Text>
        </Touchable>
      </View>
      <ActionButton
        label="Done"
        onPress={() => {
          reportInteraction({ interactionType: "product_bar_done_tapped" });
          // In CanvasScreen this clears the focus, which brings back the bar for the whole board.
          onDonePress();
        }}
      />
    </View>
  );
}

/**
 * Thumbnails stand 8 apart and reach 4 to each side for touches, so neighbouring areas meet
 * without overlapping; the 4 below stay clear of the link in the same way. The row's minHeight
 * keeps the bar from jumping when the pictures arrive.
 */
const styles = StyleSheet.create({
  bar: {
    // On small phones it lies over the canvas.
    backgroundColor: "rgba(0, 0, 0, 0.7)",
    minHeight: 100,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: 12,
    paddingHorizontal: 16,
  },
  product: { flexShrink: 1, gap: 8 },
  thumbnails: { flexDirection: "row", gap: 8, minHeight: THUMBNAIL },
  frame: { width: THUMBNAIL, height: THUMBNAIL, borderRadius: 6, overflow: "hidden" },
  selected: { borderWidth: 2, borderColor: customTheme.colors.primary },
  thumbnail: { flex: 1 },
  text: { color: "#ffffff", maxWidth: 240 },
});
