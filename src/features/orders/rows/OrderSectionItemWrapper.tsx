import { DeliveryMethodType, OrderDeliveryType } from "@app/schema";
import type { ReactNode } from "react";
import { t } from "@/core/i18n/translator";
import { FannedImageGap, FannedImageSize, FannedImageStack } from "@/features/orders/cards/FannedImageStack";
import { keyOfNode, type ListedNode } from "@/features/orders/data/useOrdersPages";
import { Box } from "@/shared/components/box/Box";
import { ElevatedBox } from "@/shared/components/box/ElevatedBox";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { HStack } from "@/shared/components/layout/Stack";
import { useElevatedCardAnimation } from "@/shared/components/motion/useElevatedCardAnimation";
import { type SwipeAction, SwipeableActionRow } from "@/shared/components/swipeable/SwipeableActionRow";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { cardLook } from "@/shop/orders/cardLook";
import { PackagePicture } from "@/shop/orders/PackagePicture";
import { imagesFromDeliveryLineItems, imagesFromLineItems } from "./lineItemImages";
import { OrderSectionItemHeader } from "./OrderSectionItemHeader";

interface Props {
  item: ListedNode;
  onPress: () => void;
  /** Without it, a swipe doesn't offer that. */
  markAsArchived?: () => void;
  markAsDelivered?: () => void;
  isFirstItem: boolean;
  accessibilityLabel: string;
  children: ReactNode;
  /** Below what a press opens: for what takes the finger itself. */
  footer?: ReactNode;
}

/** The card of what is on its way, with the actions that a swipe uncovers. */
export function OrderSectionItemWrapper({ isFirstItem, markAsArchived, markAsDelivered, ...card }: Props) {
  const actions: SwipeAction[] = [];
  if (markAsDelivered)
    actions.push({
      icon: "checkmark-circle",
      label: t(`TrackingScreen.SwipeActions.DeliveryMarkAs${isPickup(card.item) ? "PickedUp" : "Delivered"}`),
      onPress: markAsDelivered,
    });
  if (markAsArchived)
    actions.push({
      icon: "archived-order",
      label: t("TrackingScreen.SwipeActions.DeliveryArchive"),
      onPress: markAsArchived,
    });
  return (
    <Box paddingTop={isFirstItem ? undefined : "space-12"}>
      {actions.length > 0 ? (
        <SwipeableActionRow groupId="orders" id={keyOfNode(card.item)} actions={actions}>
          <OngoingCard {...card} />
        </SwipeableActionRow>
      ) : (
        <OngoingCard {...card} />
      )}
    </Box>
  );
}

const isPickup = (item: ListedNode) =>
  item.__typename === "Order"
    ? item.deliveryType === OrderDeliveryType.pick_up
    : item.deliveryMethodType === DeliveryMethodType.PICK_UP;

type CardProps = Pick<Props, "item" | "onPress" | "accessibilityLabel" | "children" | "footer">;

function OngoingCard({ item, onPress, accessibilityLabel, children, footer }: CardProps) {
  const { pressActions, scaleAnimatedStyle } = useElevatedCardAnimation();
  return (
    <ReanimatedBox marginHorizontal="screen-margin" style={scaleAnimatedStyle}>
      <ElevatedBox {...cardLook}>
        <Touchable
          isListItem
          feedback="none"
          accessibilityRole="button"
          accessibilityLabel={accessibilityLabel}
          onPressIn={pressActions.handlePressIn}
          onPressOut={pressActions.handlePressOut}
          onPress={() => {
            pressActions.handlePress();
            onPress();
          }}
        >
          <HStack gap="space-16" padding="space-16">
            <Box flex={1}>
              <OrderSectionItemHeader reze={item.__typename === "Order" ? item.reze : null} item={item} />
              {children}
            </Box>
            <Pictures item={item} />
          </HStack>
        </Touchable>
        {footer && (
          // Beside the lower end of the pictures.
          <Box
            paddingHorizontal="space-16"
            paddingBottom="space-8"
            marginTop="-space-16"
            alignItems="flex-start"
          >
            {footer}
          </Box>
        )}
      </ElevatedBox>
    </ReanimatedBox>
  );
}

function Pictures({ item }: { item: ListedNode }) {
  const images =
    item.__typename === "Order"
      ? imagesFromLineItems(item.lineItems?.nodes)
      : imagesFromDeliveryLineItems(item.deliveryLineItems);
  if (!images.length) return <PackagePicture size={FannedImageSize.L} />;
  return <FannedImageStack images={images} size={FannedImageSize.L} gap={FannedImageGap.M} />;
}
