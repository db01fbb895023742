import { useCurrentPageData } from "@/core/currentPage/context";
import { PageType } from "@/core/currentPage/pageType";
import { produceEventBusEvent } from "@/core/eventBus";
import { t } from "@/core/i18n/translator";
import { isSame } from "@/core/lib/globalIds";
import { whenIdle } from "@/core/lib/whenIdle";
import { useUrlNavigationHandler } from "@/navigation/links/openUrl";
import { useSnackBar } from "@/shared/components/snack-bar/useSnackBar";
import type { FormattedNotification } from "./formattedNotification";
import { isProductDropAccessGrantedNotification } from "./notificationTypes";

/** Milliseconds. */
const DURATION = 6000;

/** A drop has begun, or lets the user in. */
export function useProductDropNotification() {
  const { getPageType, getPageValue } = useCurrentPageData();
  const openUrl = useUrlNavigationHandler();
  const { showSnackBar } = useSnackBar();

  const isOnScreen = (productId: string | undefined) =>
    getPageType() === PageType.Product && !!productId && isSame(getPageValue(), productId);

  return (notification: FormattedNotification) => {
    const { data } = notification;
    const isAccessGranted = isProductDropAccessGrantedNotification(notification);
    if (isOnScreen(data.product_id)) {
      // The page itself counts down to the beginning.
      if (isAccessGranted) produceEventBusEvent("product_drop_access_granted");
      return;
    }
    const fallback = t(
      `Products.Drops.SnackBar.Fallback.${isAccessGranted ? "TitleAccessGranted" : "TitleDropLive"}`,
    );
    const text = data.foreground_body || fallback;
    const { deeplink_path: path, foreground_title: title, foreground_cta: ctaText } = data;
    showSnackBar({
      ...(title ? { title, body: text } : { title: text, body: "" }),
      ctaText,
      ctaAccessibilityLabel: ctaText,
      productImageUri: data.foreground_image_uri,
      productImageAltText: data.foreground_image_alt,
      duration: DURATION,
      ...(path && { onCtaPress: () => void whenIdle(() => openUrl({ url: `brisko://${path}` })) }),
    });
  };
}
