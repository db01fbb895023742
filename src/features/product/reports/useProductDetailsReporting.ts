import { useBuyerEvent } from "@/analytics/buyerEvents/useBuyerEvent";
import { useQuillet } from "@/analytics/useQuillet";
import { EntityType, EventType, InteractionType, UiComponentType } from "@/analytics/vocabulary";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { extractIdFromGID } from "@/core/lib/globalIds";
import { safeParseInt, safeParseIntOrUndefined } from "@/core/lib/integers";
import { type MoneyV2, parseValue } from "@/core/money";
import { useActions } from "@/core/state/hooks";
import type { Cart, CartOffer } from "@/features/cart/data/cart";
import {
  type RecommendationEvent,
  reportRecommendationPressed,
  reportRecommendationViewed,
} from "@/features/cart/upsell/upsellReports";
import type { LoadedProduct } from "@/features/product/context";
import type { MediaImage, ShownMediaItem } from "@/features/product/media/mediaItems";
import { increment } from "@/observability/metrics";
import { useMiniAppContext } from "@/shop/minis/useMiniAppContext";
import { describeShippingFacts, type ShownShippingFacts } from "./shippingReport";
import { VariantSelectionMethod } from "./variantSelectionMethod";

const { VariantOptionOpened, VariantOptionSelected, VariantOptionSwatchExpanded } = InteractionType;
const { VariantOptionSwatchSelected, VariantOptionPillExpanded, VariantOptionPillSelected } = InteractionType;

const variantInteractions = {
  [VariantSelectionMethod.Dropdown]: [VariantOptionOpened, VariantOptionSelected],
  [VariantSelectionMethod.Swatch]: [VariantOptionSwatchExpanded, VariantOptionSwatchSelected],
  [VariantSelectionMethod.OptionPill]: [VariantOptionPillExpanded, VariantOptionPillSelected],
} as const;

interface Choice {
  action: "opened" | "selected";
  optionName: string;
  index?: number;
}

const joined = (...parts: unknown[]) => parts.join("|~|");

interface Options {
  product: LoadedProduct | undefined;
  /** The selected one. */
  variantId: string | null;
  pageViewUuid: string;
}

export type ProductReporter = ReturnType<typeof useProductDetailsReporting>;

/**
 * Reports what happens to the product on its page. Each function knows the product, its store and the chosen variant,
 * and stays silent while one that it needs is missing. They stay the same for the life of the page.
 */
export function useProductDetailsReporting({ product, variantId, pageViewUuid }: Options) {
  const { reportEvent } = useQuillet();
  const buyer = useBuyerEvent();
  const { isRenderedInMini, handle } = useMiniAppContext();
  const pageType = PageType.Product;
  const productId = product?.id;
  const brokerId = safeParseInt(product?.reze?.id);
  const variant = productId && variantId;

  const interaction = (
    interactionType: InteractionType,
    interactionValue?: string,
    more: { entityType?: EntityType; entityId?: string; pageType?: PageType; sellingPlanId?: string } = {},
  ) => {
    if (!productId) return;
    reportEvent({
      type: "entity_interaction",
      entityType: EntityType.Product,
      entityId: productId,
      brokerId,
      pageType,
      pageViewUuid,
      interactionType,
      interactionValue,
      ...more,
    });
  };
  const aboutCart = (interactionType: InteractionType, cartId: string) => {
    if (variant) interaction(interactionType, undefined, { entityType: EntityType.Cart, entityId: cartId });
  };
  /** Something that stands on the page for the chosen variant. */
  const seen = (impressionType: EntityType) => {
    if (!variant) return;
    reportEvent({
      type: "pdp_entity_impression",
      productId: safeParseInt(productId),
      variantId: safeParseInt(variant),
      pageType,
      brokerId,
      impressionType,
    });
  };

  const { send } = useActions(() => ({
    addToCartTapped({
      quantity,
      pageType: page,
      referrerSection = "",
      sellingPlanId,
    }: {
      quantity: number;
      pageType: PageType;
      referrerSection?: string;
      sellingPlanId?: string;
    }) {
      if (!variant) return;
      if (isRenderedInMini) {
        reportEvent({
          type: "minis_add_to_cart_button_tap",
          miniId: handle ?? "",
          productId,
          variantId: variant,
          quantity,
          actionName: t("Products.BuyButton.Label.AddToCart"),
          pageName: page,
        });
        return;
      }
      interaction(InteractionType.AddtoCartButtonClicked, referrerSection, {
        entityType: EntityType.Cart,
        entityId: variant,
        pageType: page,
        sellingPlanId,
      });
    },
    cartLineItemUpdate({
      price,
      cartId,
      quantity,
      variantId: addedId,
      sellingPlanId,
    }: {
      price: MoneyV2;
      cartId?: string;
      quantity: number;
      variantId: string;
      sellingPlanId?: string;
    }) {
      if (!productId) return;
      const variantPrice = parseValue(price.amount);
      buyer.productAddedToCart({
        cartId,
        productId: safeParseInt(productId),
        productVariantId: extractIdFromGID(addedId),
        currency: price.currencyCode,
        quantity,
        brokerId,
        variantPrice,
        corvaneRezeId: safeParseIntOrUndefined(product?.reze?.corvaneId),
      });
      reportEvent({
        type: "cart_line_item_update",
        eventType: EventType.Add,
        cartId: cartId ?? "",
        brokerId,
        productId,
        productVariantId: addedId,
        sellingPlanId,
        pageType,
        quantity,
        price: variantPrice,
        rezeCurrencyCode: price.currencyCode,
        pageViewUuid,
      });
    },
    buyNowButtonTapped: (quantity: number) =>
      interaction(InteractionType.BuyNowButtonClicked, String(quantity)),
    buyNowButtonCheckout({
      checkoutId,
      withTovoPay,
      pageType: page,
      referrerSection = "",
      sellingPlanId,
    }: {
      checkoutId: string;
      withTovoPay?: boolean | null;
      pageType: PageType;
      referrerSection?: string;
      sellingPlanId?: string;
    }) {
      const more = { pageType: page, sellingPlanId };
      if (withTovoPay) interaction(InteractionType.ProductCheckoutTovoPay, referrerSection, more);
      else interaction(InteractionType.ProductCheckout, checkoutId, more);
    },
    buyAgainButtonCheckout: (checkoutId: string, page: PageType) =>
      interaction(InteractionType.BuyAgainCheckout, checkoutId, {
        entityType: EntityType.LineItem,
        pageType: page,
      }),
    shippingFactsViewed(shown: ShownShippingFacts) {
      if (!variant) return;
      reportEvent({
        ...describeShippingFacts(shown),
        brokerId: product?.reze?.id,
        pageType,
        pageViewUuid,
        productId,
        variantId: variant,
      });
    },
    soldOutVariantViewed() {
      if (variant) interaction(InteractionType.VariantSoldOut, variant);
    },
    storefrontWebviewButtonSeen: () => seen(EntityType.StorefrontWebviewButton),
    lowStockIndicatorViewed: () => seen(EntityType.LowStockIndicator),

    productGroupInteraction: ({
      action,
      optionName,
      productId: id,
      index,
    }: Choice & { productId?: string }) =>
      action === "opened"
        ? interaction(InteractionType.ProductGroupOptionOpened, optionName)
        : interaction(InteractionType.ProductGroupOptionSelected, joined(optionName, id, index)),
    variantInteraction({
      action,
      selectionMethod,
      optionName,
      variantId: chosenId,
      index,
    }: Choice & { selectionMethod: VariantSelectionMethod; variantId?: string }) {
      const [opened, selected] = variantInteractions[selectionMethod];
      if (action === "opened") interaction(opened, optionName);
      else interaction(selected, joined(optionName, chosenId, index));
    },
    quantityInteraction: (before: number, after: number) =>
      interaction(
        after > before ? InteractionType.ProductQuantityPlus : InteractionType.ProductQuantityMinus,
      ),

    rezeLogoInteraction: () => interaction(InteractionType.RezeLogoTapped),
    /** The store's card on the page. */
    rezeProfileViewed({ yPos = 0 }: { yPos?: number } = {}) {
      const entityId = product?.reze?.id;
      if (!entityId) return;
      const entityType = EntityType.Reze;
      reportEvent({ type: "entity_card_impression", entityType, entityId, pageType, pageViewUuid, yPos });
    },
    rezeProfileViewTapped: () => interaction(InteractionType.RezeProfileViewTapped),
    shareButtonPressed: () => interaction(InteractionType.Share),
    descriptionRevealPressed: () => interaction(InteractionType.DescriptionReveal),
    descriptionLinkPressed: (link: string, isInternal = false) =>
      interaction(isInternal ? InteractionType.InternalLink : InteractionType.ExternalLink, link),
    offerBannerMount(offer: { id: string }) {
      if (!productId) return;
      reportEvent({
        type: "marketing_activity_impression",
        pageViewUuid,
        brokerId,
        pageType,
        pageValue: productId,
        entityId: offer.id,
        uiComponentType: UiComponentType.OfferBanner,
      });
    },
    /** The picture that stood while the page loaded was another than the one that came. */
    mismatchedImageShown(placeholder: MediaImage, loaded: ShownMediaItem) {
      if (!productId) return;
      increment("PDPCachedImageMismatch");
      const picture = loaded.__typename === "StorefrontMediaImage" ? loaded.image : loaded.previewImage;
      const urls = {
        placeholder: { url: placeholder.image?.url },
        loaded: { mediaContentType: loaded.mediaContentType, url: picture?.url },
      };
      interaction(InteractionType.CachedImageMismatch, JSON.stringify(urls));
    },

    upsellSheetOpened() {
      if (variant) interaction(InteractionType.AddToCartUpsellSheetOpened);
    },
    upsellSheetClosed() {
      if (variant) interaction(InteractionType.AddToCartUpsellSheetClosed);
    },
    upsellOfferViewed({ cart, offer }: { cart: Cart; offer?: CartOffer }) {
      const { AddToCartUpsellMetOfferViewed, AddToCartUpsellUnmetOfferViewed } = InteractionType;
      const isMet = offer?.percentThresholdMet === 100;
      const offered = isMet ? AddToCartUpsellMetOfferViewed : AddToCartUpsellUnmetOfferViewed;
      reportEvent({
        type: "entity_interaction",
        entityType: EntityType.Cart,
        entityId: cart.id,
        brokerId: safeParseInt(cart.reze.id),
        pageType,
        pageViewUuid,
        interactionType: offer ? offered : InteractionType.AddToCartUpsellNoOffer,
        interactionValue: offer?.source?.__typename,
      });
    },
    upsellRecommendationViewed: (event: RecommendationEvent) =>
      reportRecommendationViewed({ reportEvent, buyer }, event),
    upsellRecommendationPressed: (event: RecommendationEvent) =>
      reportRecommendationPressed({ reportEvent, buyer }, event, { pageType, pageViewUuid }),
    upsellNavigateToCheckoutPressed: (cartId: string) =>
      aboutCart(InteractionType.AddToCartUpsellNavigateToCheckout, cartId),
    upsellCartInfoRowPressed: (cartId: string) =>
      aboutCart(InteractionType.AddToCartUpsellCartInfoRowPressed, cartId),
    goToCheckoutSnackBarShown: (cartId: string) =>
      aboutCart(InteractionType.GoToCheckoutSnackBarShown, cartId),
    goToCheckoutSnackBarPressed: (cartId: string) =>
      aboutCart(InteractionType.GoToCheckoutSnackBarPressed, cartId),
    goToCheckoutSnackBarCartInfoPressed: (cartId: string) =>
      aboutCart(InteractionType.GoToCheckoutSnackBarCartInfoPressed, cartId),
  }));
  return send;
}
