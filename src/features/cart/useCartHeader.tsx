import { useMemo } from "react";
import { t } from "@/core/i18n/translator";
import type { ScreenHeaderOptions } from "@/navigation/chrome/ScreenHeader";
import { Box } from "@/shared/components/box/Box";
import { Spacing } from "@/shared/components/theme/sizes";
import { useMinisModalOverrides } from "@/shop/minis/useMinisModalOverrides";
import { useMinisStandaloneHeaderChrome } from "@/shop/minis/useMinisStandaloneHeaderChrome";

/** Under the tabs the cart has none. Above a mini it closes to what has opened it. */
export function useCartHeader(isUnderTabs: boolean): ScreenHeaderOptions | undefined {
  const { closeButton, isRenderedInMini } = useMinisModalOverrides();
  const hasLine = useMinisStandaloneHeaderChrome();
  return useMemo(() => {
    if (isUnderTabs) return;
    const title = t("MainNavigationTabs.Cart");
    if (!isRenderedInMini) return { title };
    const close = {
      key: "close",
      accessibilityLabel: t("Modals.CloseButtonA11yLabel"),
      // In line with the carts below it.
      element: <Box style={{ marginRight: -Spacing["space-8"] }}>{closeButton}</Box>,
    };
    return { title, hasLine, leftButtonProps: [], rightActions: [close] };
  }, [isUnderTabs, isRenderedInMini, hasLine, closeButton]);
}
