/*
 * Plays sample pushes into the web version of the notification module, without a push service. The
 * list below holds a title, data and sometimes a body or a pressed button, and the gallery draws
 * two buttons for an entry. Both call `receive`, one as if the push had just come in and the other
 * as if the user had opened it.
 */
import { CDN_ORIGIN } from "@/core/endpoints";
import type { PushPayload } from "@/features/notifications/push/formattedNotification";
import { receive } from "@/platform/notifications/index.web";
import { Button } from "@/shared/components/buttons/Button";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";

interface Push {
  title: string;
  body?: string;
  data: PushPayload;
  /** The button on it that the user presses. */
  action?: string;
}

/**
 * Shared by several samples, which spread it and add their own `push_type`.
 */
const order = { order_id: "1" };
/**
 * The flag is the text “true”, not a boolean; numbers in these samples are written as text too.
 */
const product = {
  product_id: "100104",
  variant_id: "1001041",
  reze_has_native_product_pages_enabled: "true",
};
/**
 * “A drop lets you in” adds a `foreground_title` to these fields, while “A drop is live” goes
 * without one.
 */
const drop = {
  product_id: "101002",
  deeplink_path: "p/101002",
  foreground_cta: "Open",
  foreground_image_uri: `${CDN_ORIGIN}/cdn/category-3`,
};
/**
 * Used whole by two samples that differ only in title and `action`, so the same purchase can be
 * opened with and without its “confirm” button.
 */
const purchase = {
  push_type: "Authentication",
  auth_code: "sample",
  reze_name: "Nordlys Outdoor",
  purchase_amount: "$94.00",
  location: "Portland, OR",
};

/**
 * Titles double as React keys, so no two samples may share one. The two `SearchingOrders` entries
 * differ in `order_count`, “3” and “0”, to bring up both outcomes.
 */
const pushes: Push[] = [
  { title: "Your order is on its way", data: { ...order, push_type: "OrderShipped" } },
  { title: "Your package arrives today", data: { delivery_id: "9001" } },
  { title: "Your delivery is carbon-neutral", data: { ...order, push_type: "CarbonOffset" } },
  { title: "A payment is due", data: { order_id: "3", section: "installments_payment_due" } },
  {
    title: "How do you like it?",
    data: { ...order, line_item_id: "100", push_type: "ProductReviewCollect" },
    action: "four",
  },
  { title: "Connect your mailbox again", data: { push_type: "AccountVerification" } },
  { title: "A drop is live", data: { ...drop, push_type: "ProductDropLive" } },
  {
    title: "A drop lets you in",
    data: { ...drop, push_type: "ProductDropAccessGranted", foreground_title: "You’re in" },
  },
  { title: "See what’s new", data: { push_type: "Deeplink", deeplink_path: "my-shops" } },
  { title: "Is this purchase yours?", data: purchase },
  { title: "“Confirm” on a purchase", data: purchase, action: "confirm" },
  { title: "Orders were found", data: { push_type: "SearchingOrders", order_count: "3" } },
  { title: "No orders were found", data: { push_type: "SearchingOrders", order_count: "0" } },
  { title: "Back in your size", body: "Only a few are left", data: { ...product, push_type: "BackInStock" } },
  { title: "It costs less today", body: "$12 off", data: { ...product, push_type: "PriceDrop" } },
  { title: "You left something in your cart", data: { push_type: "AbandonedCart" } },
  { title: "You’ve earned cash", data: { push_type: "TovoCashEarned" } },
  { title: "Confirm your phone number", data: { push_type: "EscrowVerificationRequired" } },
];

/** Each kind of push, as the push service would bring it. In the browser only: phones have the service itself. */
export default function NotificationsGallery() {
  return (
    <VStack padding="screen-margin" gap="space-24">
      {pushes.map(({ data, action, ...push }) => {
        // Makes the press handler for one of the two ways. “How do you like it?” sends `action`
        // “four” when opened, but undefined when it merely comes in, as no button on it has been
        // pressed yet. The data is copied on each press, so that a receiver that adds or changes
        // fields leaves the shared sample as it was.
        const send = (isOpened: boolean) => () =>
          receive({ ...push, data: { ...data }, isOpened, action: isOpened ? action : undefined });
        return (
          <VStack key={push.title} gap="space-8">
            <Text variant="bodyTitleSmall">{push.title}</Text>
            <HStack gap="space-8">
              <Button size="s" variant="tertiary" text="Comes in" onPress={send(false)} />
              <Button size="s" variant="secondary" text="Opened" onPress={send(true)} />
            </HStack>
          </VStack>
        );
      })}
    </VStack>
  );
}
