import { type ReactNode, useCallback, useContext, useEffect } from "react";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { useBackHandler } from "@/shared/components/keyboard/useBackHandler";
import { CoveredBackground } from "@/shared/components/modal/CoveredBackground";
import { OverlayView } from "@/shared/components/small-views/OverlayView";
import { StorefrontWebViewContext, type StorefrontWebViews } from "@/shop/storefront/storefrontWebViews";
import { StorefrontWebViewLayer } from "./StorefrontWebViewLayer";

/** Draws stores' pages over the app's screens. Stands below open sheets, since the pages open some themselves. */
export function StorefrontWebViewHost({ children }: { children: ReactNode }) {
  const { kept, close, didDismiss } = useContext(StorefrontWebViewContext) as StorefrontWebViews;
  const shown = kept.value.find(({ isVisible }) => isVisible)?.id;
  const navigation = useTovoNavigation();

  // Changes with the page, and so comes before the handlers of the screens beneath it.
  const closeShown = useCallback(() => {
    if (shown === undefined) return false;
    close(shown);
    return true;
  }, [shown, close]);
  useBackHandler(closeShown);

  // A link or a notification has opened a screen: the user shall see it.
  useEffect(() => {
    if (shown === undefined) return;
    const openedOver = navigation.getCurrentRoute()?.key;
    return navigation.addListener("state", () => {
      if (navigation.getCurrentRoute()?.key !== openedOver) close(shown);
    });
  }, [shown, close, navigation]);

  return (
    <>
      <CoveredBackground isCovered={shown !== undefined}>{children}</CoveredBackground>
      {kept.value.length > 0 && (
        <OverlayView isModal={shown !== undefined}>
          {kept.value.map((page) => (
            <StorefrontWebViewLayer key={page.id} {...page} onClose={close} onDidDismiss={didDismiss} />
          ))}
        </OverlayView>
      )}
    </>
  );
}
