import { parseISO } from "date-fns/parseISO";
import { intlDateFormatterForMomentFormat } from "@/core/format/dates";
import { currentLanguageTag, t } from "@/core/i18n/translator";
import type { DiscoveryProduct, ServerContentNode, ServerSection } from "@/features/feed/serverTypes";
import { CardSize } from "@/features/feed/sizes/cardSize";
import type { ProductDetails, ProductModel } from "@/features/feed/types";
import { isProductListSubject } from "@/features/feed/vocabulary/sections";
import { getBadge } from "./badges";
import { toOverlayItems } from "./overlayItems";
import { productAsVariant, toProduct, type VariantSummary } from "./toProduct";
import { toProductDetails } from "./toProductDetails";

interface CardPlace {
  section: ServerSection;
  cardSize: CardSize;
  /** In points. */
  itemWidth: number;
  /** Leaves out the picture's preview, so that nothing decodes it. */
  skipThumbhash?: boolean;
}

/** The product of a card in a feed's section. */
export function toCardProduct(
  product: DiscoveryProduct,
  variant: VariantSummary | undefined,
  { displayHints, overlayItems }: Partial<Omit<ServerContentNode<"ProductCard">, "__typename">>,
  { section, cardSize, itemWidth, skipThumbhash }: CardPlace,
): ProductModel {
  const offered = productAsVariant(product, variant);
  const sectionData = sectionDataOf(section);
  const hasMetadata = cardSize === CardSize.M || cardSize === CardSize.L;
  const list = isProductListSubject(section.subject) ? section.subject.productList : undefined;
  return toProduct({
    product,
    variant,
    imageWidth: itemWidth,
    skipThumbhash,
    sectionData,
    badgeOptions: { includeDefaultBadge: false },
    overlayItems: overlayItems
      ? toOverlayItems(offered, overlayItems, cardSize)
      : { topLeft: getBadge({ ...sectionData, product: offered, hasMetadata, cardSize }) },
    lastPurchasedDate: lastPurchasedText(displayHints?.lastPurchased),
    productListSubject: list ? { id: list.id, publicId: list.publicId ?? undefined } : undefined,
  });
}

/** The same for the large card. */
export function toCardProductDetails(
  serverProduct: DiscoveryProduct,
  { overlayItems }: Pick<ServerContentNode<"ProductDetailsCard">, "overlayItems">,
  { section, cardSize, itemWidth, skipThumbhash }: CardPlace,
): ProductDetails {
  const reze = serverProduct.reze && { ...serverProduct.reze, featuredIn: [] };
  const product = { ...serverProduct, reze };
  return toProductDetails({
    product,
    reze,
    imageWidth: itemWidth,
    skipThumbhash,
    sectionData: sectionDataOf(section),
    badgeOptions: { includeDefaultBadge: false },
    overlayItems: toOverlayItems(product, overlayItems, cardSize),
  });
}

const sectionDataOf = ({ id, metadata }: ServerSection) => ({
  sectionId: id,
  recommendationContext: metadata?.recommendationContext,
});

/** Takes a date, or a text that the server has written itself. */
function lastPurchasedText(lastPurchased: string | null | undefined) {
  if (!lastPurchased || !/^\d{4}-\d\d-\d\d/.test(lastPurchased)) return lastPurchased ?? undefined;
  const format = intlDateFormatterForMomentFormat(currentLanguageTag, "MMM D, YYYY");
  return t("ProductCard.LastPurchased", { date: format?.format(parseISO(lastPurchased)) });
}
