import { PageType } from "@/core/currentPage/pageType";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import type { FormattedNotification } from "./formattedNotification";

/** The buttons on the push, each for as many stars. */
const ratings = ["one", "two", "three", "four", "five"];

/** Asks what the user thinks of something they have bought. */
export function useHandleProductReviewCollectNotification() {
  const navigation = useTovoNavigation();
  return ({ data, foreground, action = "" }: FormattedNotification) => {
    if (foreground) return;
    navigation.navigate("Modals", {
      presentation: "fullScreenModal",
      screen: "ReviewLineItem",
      params: {
        referralType: PageType.PushNotification,
        entryPointType: "push_notification",
        orderId: data.order_id,
        lineItemId: data.line_item_id,
        rating: ratings.indexOf(action) + 1 || undefined,
      },
    });
  };
}
