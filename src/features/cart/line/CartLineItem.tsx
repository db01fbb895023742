import { useRef } from "react";
import { t } from "@/core/i18n/translator";
import { formatMoneyV2, parseValue } from "@/core/money";
import { CART_ITEM_IMAGE_WIDTH, type CartLine } from "@/features/cart/data/cart";
import { chosenQuantity, useIsBeingRemoved } from "@/features/cart/data/quantityChoices";
import { warningTexts } from "@/features/cart/data/warningTexts";
import { ProductCardPrice } from "@/features/feed/cards/product/ProductCardPrice";
import { Box } from "@/shared/components/box/Box";
import { HStack } from "@/shared/components/layout/Stack";
import { QuantityPicker } from "@/shared/components/quantity-picker/QuantityPicker";
import { type SwipeAction, SwipeableActionRow } from "@/shared/components/swipeable/SwipeableActionRow";
import { PressableText } from "@/shared/components/text/PressableText";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { determineMaxQuantity } from "@/shop/product/maxQuantity";
import { VariantAvailability } from "@/shop/product/variantAvailability";
import { mapStatusToVariantAvailability } from "./availability";
import { CartLineItemActionButton } from "./CartLineItemActionButton";
import { CartLineItemImage } from "./CartLineItemImage";
import { CartLineItemTitle } from "./CartLineItemTitle";
import { CartOutOfStockButtons } from "./CartOutOfStockButtons";
import { CartWarnings } from "./CartWarnings";
import { DiscountAppliedLabel } from "./DiscountAppliedLabel";
import { useCartSubscriptionSheet } from "./useCartSubscriptionSheet";

interface Props {
  item: CartLine;
  onPress: () => void;
  /** The line shows the new quantity by itself. The user has not chosen one that only follows the stock. */
  onQuantityChange: (quantity: number, userInitiated: boolean) => void;
  onRemoveFromCart: () => void;
  onMoveToFavorites: () => void;
  onMoreOptionsSelected: () => void;
}

/** What the user has chosen of one product. */
export function CartLineItem({
  item,
  onPress,
  onQuantityChange,
  onRemoveFromCart,
  onMoveToFavorites,
  onMoreOptionsSelected,
}: Props) {
  const { isAccessibleFontScale } = useTextScaleSettings();
  const isBeingRemoved = useIsBeingRemoved(item.id);
  const { productVariant, sellingPlanAllocation, metadata, cost } = item;
  const { product, variantImage } = productVariant;
  const productTitle = product?.title ?? "";
  const picture = variantImage?.image ?? product?.images?.[0];
  const availability = mapStatusToVariantAvailability(item.status);
  const isGone =
    availability === VariantAvailability.SoldOut || availability === VariantAvailability.Unavailable;
  const warnings = warningTexts(item.warnings);
  // Not every server says it in words.
  if (isGone && !warnings.length) warnings.push(t("Cart.Warnings.OutOfStock"));
  const swipeActions: SwipeAction[] = [
    {
      icon: "favorites",
      accessibilityLabel: t("Cart.LineItem.Options.MoveToFavorites"),
      onPress: onMoveToFavorites,
    },
    {
      icon: "delete",
      color: "text-fixed-light",
      backgroundColor: "bg-fill-critical",
      accessibilityLabel: t("Cart.LineItem.Options.RemoveFromCart"),
      onPress: onRemoveFromCart,
    },
  ];

  return (
    <SwipeableActionRow groupId="cart" id={item.id} actions={swipeActions}>
      <Box
        testID="cart-line"
        flexDirection={isAccessibleFontScale ? "column" : "row"}
        gap="space-12"
        paddingVertical="space-12"
        paddingHorizontal="card-padding"
        backgroundColor="bg-fill"
        opacity={isBeingRemoved ? 0.4 : 1}
        pointerEvents={isBeingRemoved ? "none" : "auto"}
      >
        <Box width={isAccessibleFontScale ? 1.5 * CART_ITEM_IMAGE_WIDTH : undefined}>
          <CartLineItemImage
            imageUrl={picture?.url}
            imageAltText={picture?.altText}
            soldOut={isGone}
            onPress={onPress}
            pressAccessibilityLabel={productTitle}
          />
        </Box>
        <Box flex={isAccessibleFontScale ? undefined : 1} gap="space-8">
          <Box gap="space-2">
            <CartLineItemTitle productVariant={productVariant} onPress={onPress} />
            <LinePrice item={item} />
            {cost?.discountAmount && parseValue(cost.discountAmount.amount) > 0 && (
              <DiscountAppliedLabel discountAmount={cost.discountAmount} />
            )}
            {sellingPlanAllocation && <SubscriptionNote item={item} />}
          </Box>
          <CartWarnings warnings={warnings} />
          {isGone ? (
            <CartOutOfStockButtons
              loading={metadata.loading}
              productTitle={productTitle}
              onRemoveFromCart={onRemoveFromCart}
              onMoveToFavorites={onMoveToFavorites}
            />
          ) : (
            // The signs, not the room around them, stand at the ends.
            <HStack alignItems="center" justifyContent="space-between" marginHorizontal="-space-4">
              <LineQuantity item={item} onQuantityChange={onQuantityChange} onDelete={onRemoveFromCart} />
              <CartLineItemActionButton
                iconName="overflow"
                accessibilityLabel={t("Cart.LineItem.Options.ShowA11yLabel", { productTitle })}
                onPress={onMoreOptionsSelected}
              />
            </HStack>
          )}
        </Box>
      </Box>
    </SwipeableActionRow>
  );
}

interface QuantityProps {
  item: CartLine;
  onQuantityChange: Props["onQuantityChange"];
  onDelete: () => void;
}

/** On its own, since it draws with every press. */
function LineQuantity({ item, onQuantityChange, onDelete }: QuantityProps) {
  /** What the picker made of the line as it came, since there aren't as many left. */
  const correction = useRef<number>(undefined);
  const propose = (quantity: number, userInitiated: boolean) => {
    // An emptied field is on its way to another number.
    if (quantity < 1) return;
    if (!userInitiated && chosenQuantity(item.id) === undefined) {
      // Refused, or lost, it would be proposed again without end.
      if (correction.current === quantity) return;
      correction.current = quantity;
    }
    onQuantityChange(quantity, userInitiated);
  };
  return (
    <QuantityPicker
      // A line that is being removed keeps its number: the picker would correct 0 and keep the line.
      quantity={chosenQuantity(item.id) || item.quantity}
      maxQuantity={determineMaxQuantity(item.productVariant)}
      onDelete={onDelete}
      onQuantityChange={propose}
    />
  );
}

function LinePrice({ item: { cost, productVariant } }: { item: CartLine }) {
  const price = cost?.pricePerQuantity;
  if (!price) return null;
  // A subscription can cost less than a single purchase.
  const before = productVariant.compareAtPrice ?? productVariant.price;
  return (
    <ProductCardPrice
      price={formatMoneyV2(price)}
      originalPrice={before && formatMoneyV2(before)}
      discounted={!!before && Number(before.amount) > Number(price.amount)}
      textVariant="bodySmall"
    />
  );
}

function SubscriptionNote({ item: { sellingPlanAllocation, productVariant } }: { item: CartLine }) {
  const { show } = useCartSubscriptionSheet();
  return (
    <PressableText
      variant="caption"
      color="text-secondary"
      textDecorationLine="underline"
      onPress={() =>
        show({
          productName: productVariant.product?.title ?? "",
          sellingPlanAllocation,
          originalPrice: productVariant.price,
        })
      }
    >
      {sellingPlanAllocation?.sellingPlan?.name ?? t("Cart.Subscriptions.DetailsSheet.Title")}
    </PressableText>
  );
}
