/*
 * Draws one block of a recommendation, choosing by its type between a text, a picture and rows of
 * products. Texts go through HtmlText and products through ProductsFlatList, which load and lay
 * out what they need themselves. A type without a case shows a line with its name, so the other
 * blocks still appear.
 */
import { Box, ImageBox, Text } from "@app/minis-legacy-sdk";
import { useState } from "react";
import { Dimensions } from "react-native";
import { HtmlText, TEXT_COLOR } from "../HtmlText";
import type { BlockRecord, SlotRecord } from "../records";
import { ProductsFlatList } from "./ProductsFlatList";

const colorStyle = `color: ${TEXT_COLOR};`;
/**
 * Measured once, when the module loads: a window 400 wide gives 360, also after it is turned.
 */
const PICTURE_WIDTH = 0.9 * Dimensions.get("window").width;

export const Block = ({ block }: { block: BlockRecord }) => (
  <Box padding="gutter">
    <BlockContent block={block} />
  </Box>
);

function BlockContent({ block }: { block: BlockRecord }) {
  const { type, content, level = 2, title, description, products, slots } = block;
  switch (type) {
    case "HeadingBlock":
      // Without a level the heading is an h2.
      return <HtmlText text={content} surround={`h${level}`} style={colorStyle} />;
    case "HtmlBlock":
    case "ContentBlock":
      return <HtmlText text={content} style={`font-size: 18px;${colorStyle}`} />;
    case "ImageBlock":
      return <Picture block={block} />;
    case "ProductsBlock":
      return <ProductsFlatList {...{ products, title, description }} />;
    case "SlotsBlock":
      return slots?.map((slot) => <Slot key={slot.id} slot={slot} />);
    default:
      return <Text style={{ color: TEXT_COLOR }}>{`BLOCK TO BE BUILT (${type})`}</Text>;
  }
}

/**
 * A slot without products is left out together with its title, whereas a ProductsBlock without any
 * shows the text for no results.
 */
const Slot = ({ slot: { products, title, description } }: { slot: SlotRecord }) =>
  products?.length ? <ProductsFlatList {...{ products, title, description }} /> : null;

function Picture({ block: { image_url, opacity } }: { block: BlockRecord }) {
  // The real height is known only once the picture has loaded. At a width of 360, one of 800 by
  // 400 then gets 180.
  const [height, setHeight] = useState(1);
  return (
    <ImageBox
      source={{ uri: image_url }}
      resizeMode="contain"
      onLoad={(picture) => setHeight((PICTURE_WIDTH * picture.height) / picture.width)}
      style={{
        alignSelf: "center",
        width: PICTURE_WIDTH,
        height,
        borderRadius: 10,
        opacity: opacity ? opacity / 100 : 1,
      }}
    />
  );
}
