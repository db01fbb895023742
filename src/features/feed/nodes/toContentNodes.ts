import { toCardProduct, toCardProductDetails } from "@/features/feed/products/cardProducts";
import { toProductListItemCard } from "@/features/feed/products/collage";
import { getDisplayHints } from "@/features/feed/products/displayHints";
import { toProductFocusedMerchantCard } from "@/features/feed/products/merchantCardBadge";
import type { ServerContentNode, ServerSection } from "@/features/feed/serverTypes";
import { type CardSize, getCardSize } from "@/features/feed/sizes/cardSize";
import { DEFAULT_ITEMS_PER_ROW } from "@/features/feed/sizes/sectionLayout";
import type { ContentNode, NodePosition } from "@/features/feed/types";
import { isRenderableContentType } from "./contentNodeTypes";
import { toRichText } from "./richText";

interface SectionPlace {
  section: ServerSection;
  /** In points. */
  itemWidth: number;
  /** The section's first row, counted from that of the first section of its group. */
  itemRelativeYPos: number;
  /** The section's first row in the feed. */
  sectionAbsoluteYPos: number;
  /** Leaves out the previews of products' pictures. */
  skipThumbhash?: boolean;
}

/** The cards of a section as its views draw them, without those that they can't; nothing for a missing list. */
export function toContentNodes(place: SectionPlace): ContentNode[] | undefined {
  const { section } = place;
  const items = section.__typename === "SingleSection" ? [section.item] : section.items?.nodes;
  if (!items) return undefined;
  const cardSize = getCardSize(section.metadata?.itemSize);
  const nodes: ContentNode[] = [];
  // Skipped items keep their place: the reports count as the server does.
  items.forEach((item, index) => {
    const node = item && isRenderableContentType(item) && toContentNode(item, index, { ...place, cardSize });
    if (node) nodes.push(node);
  });
  return nodes;
}

function toContentNode(
  item: ServerContentNode,
  index: number,
  place: SectionPlace & { cardSize: CardSize },
): ContentNode | undefined {
  const stamp = { ...positionOf(index, place), cardSize: place.cardSize };
  switch (item.__typename) {
    case "ProductCard":
    case "ProductVariantCard":
    case "ProductLineItem": {
      const variant = "productVariant" in item ? (item.productVariant ?? undefined) : undefined;
      const product = "product" in item ? item.product : variant?.product;
      if (!product) return undefined;
      const hints = getDisplayHints("displayHints" in item ? item.displayHints : undefined);
      return withProduct({ ...item, ...stamp, ...hints }, () => toCardProduct(product, variant, item, place));
    }
    case "ProductDetailsCard": {
      const { product } = item;
      if (!product) return undefined;
      return withProduct({ ...item, ...stamp }, () => toCardProductDetails(product, item, place));
    }
    case "ProductFocusedMerchantCard":
      return { ...item, ...stamp, ...toProductFocusedMerchantCard({ node: item }) };
    case "ProductListItemCard":
      return { ...item, ...stamp, ...toProductListItemCard({ itemIndex: index }) };
    case "RichText":
      return { ...stamp, ...toRichText({ node: item }) };
    default:
      return { ...item, ...stamp };
  }
}

function positionOf(index: number, place: SectionPlace): NodePosition {
  const { section, itemRelativeYPos, sectionAbsoluteYPos } = place;
  if (section.__typename !== "ListSection") {
    return { xPos: index, yPos: itemRelativeYPos, absoluteYPos: sectionAbsoluteYPos };
  }
  const itemsPerRow = section.itemsPerRow || DEFAULT_ITEMS_PER_ROW;
  const row = Math.floor(index / itemsPerRow);
  return {
    xPos: index % itemsPerRow,
    yPos: itemRelativeYPos + row,
    absoluteYPos: sectionAbsoluteYPos + row,
  };
}

/** Most cards of a feed are never scrolled to: each product is prepared when its card is first drawn. */
function withProduct<Card extends object, Product>(card: Card, prepare: () => Product) {
  let product: Product | undefined;
  const get = () => {
    product ??= prepare();
    return product;
  };
  return Object.defineProperty(card, "product", { get, enumerable: true }) as Omit<Card, "product"> & {
    readonly product: Product;
  };
}
