import { useIsFocused } from "@react-navigation/native";
import { useEffect, useRef } from "react";
import { useQuillet } from "@/analytics/useQuillet";
import { useActions } from "@/core/state/hooks";
import { useSheet } from "@/shared/components/sheets/useSheet";
import { useNavigateToStore } from "@/shop/store/useNavigateToStore";
import { tovoCashSheetComponents } from "./sheetComponents";
import type { TovoCashSheetConfiguration } from "./sheetConfiguration";
import { TovoCashSheet } from "./TovoCashSheet";
import { tovoCashSheetAnalyticsEvent, useOffersEvents } from "./useOffersEvents";

interface Options {
  /** Opens it by itself as soon as there is something to show and the page is in front; once for each page. */
  showAutomaticallyWhenReady?: boolean;
}

export function useTovoCashSheet(
  configuration: TovoCashSheetConfiguration,
  { showAutomaticallyWhenReady = false }: Options = {},
) {
  const showSheet = useSheet();
  const { reportEvent } = useQuillet();
  const { navigateToStore } = useNavigateToStore();
  const openStore = (rezeId: string) =>
    navigateToStore({ source: configuration.pageType, params: { rezeId } });
  const offers = useOffersEvents(openStore);

  const components = tovoCashSheetComponents(configuration, openStore);
  const { send } = useActions(() => ({
    show() {
      if (!components) return;
      const event = tovoCashSheetAnalyticsEvent(configuration);
      if (event) reportEvent(event);
      showSheet(
        (dismiss) => (
          <TovoCashSheet
            {...components}
            onDismiss={() => dismiss()}
            onPressOffer={(offer, position) => {
              dismiss();
              offers.handleTovoCashOfferPress(offer, position);
            }}
            onOfferImpressions={offers.handleTovoCashOfferImpressions}
          />
        ),
        { backgroundColor: "bg-fill", cardPaddingBottom: "space-0" },
      );
    },
  }));

  const isWanted = useRef(showAutomaticallyWhenReady);
  const isFocused = useIsFocused();
  const canShow = !!components;
  useEffect(() => {
    if (!isWanted.current || !canShow || !isFocused) return;
    isWanted.current = false;
    send.show();
  }, [canShow, isFocused, send]);
  return { show: send.show, canShow };
}
