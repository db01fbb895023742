import { useRef, useState } from "react";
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
  const [isDismissed, setDismissed] = useState(false);
  if (!card || isDismissed) return null;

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
  const dismiss = async () => {
    await view.current?.disappear();
    // Its buttons could still be reached with a keyboard, or be read aloud.
    setDismissed(true);
  };
  return (
    <DisappearingView ref={view}>
      <Box marginHorizontal="screen-margin" marginVertical="space-24">
        <TovoCashGiveawayFeedCard
          {...card}
          onButtonPress={({ action }) => action?.url && open(action.url)}
          onDismiss={() => void dismiss()}
        />
      </Box>
    </DisappearingView>
  );
}
