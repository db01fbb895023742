/*
 * Lays a section's cards out in wrapping rows, optionally with lines between the rows, or as a
 * collage of freely placed pictures. The number of cards per row drives the lines, the first-row
 * check and the filler that completes the last row. Whether the grid is a collage is judged by its
 * first card, while placeOf decides for each card whether it gets a position of its own.
 */
import { Fragment } from "react";
import { MiddleDecoration } from "@/features/feed/decorations/MiddleDecoration";
import { useDecorationExists } from "@/features/feed/decorations/useDecorationExists";
import { isFeedProductListItemCard } from "@/features/feed/nodes/contentNodeTypes";
import { DEFAULT_ITEMS_PER_ROW } from "@/features/feed/sizes/sectionLayout";
import type { ContentNode, FeedSection } from "@/features/feed/types";
import { Box } from "@/shared/components/box/Box";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { Spacing } from "@/shared/components/theme/sizes";
import { FeedCard } from "./FeedCard";

/** A grid of cards. */
export function ListSection({ section }: { section: FeedSection<"ListSection"> }) {
  const { items, centered, withDividerLine, displayHints } = section;
  const { contentZIndex, decorationType } = useDecorationExists(displayHints);
  const { isAccessibleFontScale } = useTextScaleSettings();
  // With accessibility font sizes each card has a row to itself. Otherwise null, undefined and 0
  // all fall back to the default, which also keeps the remainder below from dividing by zero.
  const itemsPerRow = isAccessibleFontScale ? 1 : section.itemsPerRow || DEFAULT_ITEMS_PER_ROW;
  const nodes = items?.nodes;
  // Stands after the hooks, which have to run on every render, and before the decoration, so an
  // empty grid leaves none behind.
  if (!nodes?.length) return null;

  // With a fraction of a point too much, the last card of a row would move to the next one.
  const cardWidth = Math.floor(section.cardWidth);
  const gap = Spacing["space-8"];
  const isCollage = isFeedProductListItemCard(nodes[0]);
  // 0 when the last row is full. Eight cards at three per row leave 2, and the filler is then
  // exactly one card wide: 1 * (cardWidth + gap) - gap. A single leftover card needs no filler,
  // since "space-between" already puts it at the start.
  const cardsInLastRow = nodes.length % itemsPerRow;
  return (
    <Box flexDirection="row" justifyContent="center" testID="ListSection">
      <MiddleDecoration decorationType={decorationType} />
      <Box
        flexDirection="row"
        flexWrap="wrap"
        flexShrink={1}
        flexGrow={centered ? 0 : 1}
        justifyContent={centered ? "center" : "space-between"}
        rowGap={withDividerLine ? "space-12" : "space-8"}
        columnGap={centered ? "space-8" : undefined}
        // The pictures of a collage give it no height.
        aspectRatio={isCollage ? 1 : undefined}
        // They reach a tenth past its left edge.
        style={{ marginLeft: isCollage ? "10%" : undefined }}
        zIndex={contentZIndex}
        testID="ListSectionInner"
      >
        {nodes.map((node, index) => {
          // The first row gets no line above it and no padding override. With two per row, lines
          // come before the cards at index 2 and 4; each is as wide as the grid and so wraps onto
          // a row of its own.
          const isInFirstRow = index < itemsPerRow;
          return (
            // biome-ignore lint/suspicious/noArrayIndexKey: the feed reuses the views of a row for its next section.
            <Fragment key={`ListSection-Item-${index}`}>
              {withDividerLine && !isInFirstRow && index % itemsPerRow === 0 && (
                <Box width="100%" height={1} backgroundColor="border" />
              )}
              <Box width={cardWidth} {...placeOf(node, isInFirstRow)} testID="ListSectionItem">
                <FeedCard item={node} width={cardWidth} index={index} listLength={nodes.length} />
              </Box>
            </Fragment>
          );
        })}
        {!centered && cardsInLastRow > 1 && (
          // Keeps the cards of an unfinished row under those above them.
          <Box width={(itemsPerRow - cardsInLastRow) * (cardWidth + gap) - gap} />
        )}
      </Box>
    </Box>
  );
}

const COLLAGE_PICTURE_WIDTH = 120;

/**
 * The result is spread after the width of the card's box, so a collage picture's 37% replaces
 * cardWidth there. Other cards get undefined, which spreads to nothing and leaves them in the
 * normal flow.
 */
function placeOf(node: ContentNode, isInFirstRow: boolean) {
  if (!isFeedProductListItemCard(node)) return undefined;
  // xPos and yPos are percentages of the collage. A value of 0 counts as not set, so no left or
  // top is passed.
  const { position, xPos, yPos, rotation, zIndex, rowPaddingOverride } = node;
  return {
    width: "37%",
    maxWidth: COLLAGE_PICTURE_WIDTH,
    position,
    left: xPos ? (`${xPos}%` as const) : undefined,
    top: yPos ? (`${yPos}%` as const) : undefined,
    zIndex,
    paddingTop: isInFirstRow ? undefined : rowPaddingOverride,
    style: rotation ? { transform: [{ rotate: rotation }] } : undefined,
  };
}
