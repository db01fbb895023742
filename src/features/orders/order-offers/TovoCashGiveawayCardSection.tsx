import { useRef } from "react";
import { parseUrl } from "@/core/url";
import { useURISchemeRouter } from "@/features/feed/useURISchemeRouter";
import { log } from "@/observability/metrics";
import { Box } from "@/shared/components/box/Box";
import {
  DisappearingView,
  type DisappearingViewHandle,
} from "@/shared/components/disappearing/DisappearingView";
import { useOpenInAppLink } from "@/shared/components/in-app-link/useOpenInAppLink";
import type { OrderCashGiveawayFragment } from "./orderOffers.generated";
import { TovoCashGiveawayFeedCard } from "./TovoCashGiveawayFeedCard";

/** Cash to win, with the ways to take part. */
export function TovoCashGiveawayCardSection({ section: { card } }: { section: OrderCashGiveawayFragment }) {
  const openInApp = useURISchemeRouter();
  const openInAppLink = useOpenInAppLink();
  const view = useRef<DisappearingViewHandle>(null);
  if (!card) return null;

  const open = (url: string) => {
    switch (parseUrl(url).protocol) {
      case "tovoapp:":
      case "brisko:":
        openInApp({ url }).catch((error) => log(error, { url }));
        break;
      case "https:":
        void openInAppLink(url);
    }
  };
  return (
    <DisappearingView ref={view}>
      <Box marginHorizontal="screen-margin" marginVertical="space-24">
        <TovoCashGiveawayFeedCard
          {...card}
          onButtonPress={({ action }) => action?.url && open(action.url)}
          onDismiss={() => void view.current?.disappear()}
        />
      </Box>
    </DisappearingView>
  );
}
