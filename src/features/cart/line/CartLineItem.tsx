import { t } from "@/core/i18n/translator";
import { formatMoneyV2 } from "@/core/money";
import type { CartLine } from "@/features/cart/data/cart";
import { chosenQuantity } from "@/features/cart/data/quantityChoices";
import { warningTexts } from "@/features/cart/data/warnings";
import { ProductCardPrice } from "@/features/feed/cards/product/ProductCardPrice";
import { determineMaxQuantity } from "@/features/product/maxQuantity";
import { VariantAvailability } from "@/features/product/variantAvailability";
import { Box } from "@/shared/components/box/Box";
import { IconButton } from "@/shared/components/buttons/IconButton";
import { HStack } from "@/shared/components/layout/Stack";
import { QuantityPicker } from "@/shared/components/quantity-picker/QuantityPicker";
import { type SwipeAction, SwipeableActionRow } from "@/shared/components/swipeable/SwipeableActionRow";
import { PressableText } from "@/shared/components/text/PressableText";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { mapStatusToVariantAvailability } from "./availability";
import { CartLineItemImage } from "./CartLineItemImage";
import { CartOutOfStockButtons } from "./CartOutOfStockButtons";
import { CartWarnings } from "./CartWarnings";
import { useCartSubscriptionSheet } from "./useCartSubscriptionSheet";

interface Props {
  item: CartLine;
  onPress: () => void;
  /** The line shows the new quantity by itself. */
  onQuantityChange: (quantity: number) => void;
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
  const { productVariant, sellingPlanAllocation, metadata } = item;
  const { product, variantImage, title: variantTitle } = productVariant;
  const productTitle = product?.title ?? "";
  const picture = variantImage?.image ?? product?.images?.[0];
  const availability = mapStatusToVariantAvailability(item.status);
  const isGone =
    availability === VariantAvailability.SoldOut || availability === VariantAvailability.Unavailable;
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
      >
        <CartLineItemImage
          imageUrl={picture?.url}
          imageAltText={picture?.altText}
          soldOut={isGone}
          onPress={onPress}
          pressAccessibilityLabel={productTitle}
        />
        <Box flex={isAccessibleFontScale ? undefined : 1} gap="space-8">
          <HStack gap="space-8" justifyContent="space-between" alignItems="flex-start">
            <Box flex={1} gap="space-2">
              <Touchable onPress={onPress} accessibilityLabel={productTitle}>
                <Text variant="bodySmall" numberOfLines={2}>
                  {productTitle}
                </Text>
              </Touchable>
              {!!variantTitle && variantTitle !== "Default" && (
                <Text variant="caption" color="text-secondary" numberOfLines={2}>
                  {variantTitle}
                </Text>
              )}
              <LinePrice item={item} />
              {sellingPlanAllocation && <SubscriptionNote item={item} />}
            </Box>
            <IconButton
              inline
              name="overflow"
              size="m"
              variant="tertiary"
              accessibilityLabel={t("Cart.LineItem.Options.ShowA11yLabel", { productTitle })}
              onPress={onMoreOptionsSelected}
            />
          </HStack>
          <CartWarnings warnings={warningTexts(item.warnings)} />
          {isGone ? (
            <CartOutOfStockButtons
              loading={metadata.loading}
              productTitle={productTitle}
              onRemoveFromCart={onRemoveFromCart}
              onMoveToFavorites={onMoveToFavorites}
            />
          ) : (
            <LineQuantity item={item} onQuantityChange={onQuantityChange} onDelete={onRemoveFromCart} />
          )}
        </Box>
      </Box>
    </SwipeableActionRow>
  );
}

interface QuantityProps {
  item: CartLine;
  onQuantityChange: (quantity: number) => void;
  onDelete: () => void;
}

/** On its own, since it draws with every press. */
function LineQuantity({ item, onQuantityChange, onDelete }: QuantityProps) {
  return (
    <HStack>
      <QuantityPicker
        // A line that is being removed keeps its number: the picker would correct 0 and keep the line.
        quantity={chosenQuantity(item.id) || item.quantity}
        maxQuantity={determineMaxQuantity(item.productVariant)}
        onDelete={onDelete}
        onQuantityChange={(quantity) => {
          // An emptied field is on its way to another number.
          if (quantity > 0) onQuantityChange(quantity);
        }}
      />
    </HStack>
  );
}

function LinePrice({ item: { cost, productVariant } }: { item: CartLine }) {
  const price = cost?.pricePerQuantity;
  if (!price) return null;
  const before = productVariant.compareAtPrice;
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
