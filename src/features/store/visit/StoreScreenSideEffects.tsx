import { useSignalEffect } from "@preact/signals-react";
import { useRef } from "react";
import { useCampaignAttributionTracking } from "@/analytics/attribution/useCampaignAttributionTracking";
import { PageType } from "@/core/currentPage/pageType";
import { produceEventBusEvent } from "@/core/eventBus";
import { useStoreScreenContext } from "@/features/store/page/context";
import { useHandoff } from "@/navigation/links/useHandoff";
import { TabBarContextSetter } from "@/navigation/tabs/TabBarContextSetter";
import { useToast } from "@/shared/components/toast/useToast";
import { usePrefetchSearch } from "./usePrefetchSearch";

/** Milliseconds, also when the user has left by then. */
const BEFORE_VIEWED = 2000;

/** What else happens when a user looks at a store. */
export function StoreScreenSideEffects() {
  const { rezeId, reze, shippingWarning, interactive, error } = useStoreScreenContext();
  const { showInfo } = useToast();
  const { startHandoffActivity } = useHandoff();
  const isVisited = useRef(false);
  const warnedOf = useRef<string>(undefined);
  const handedOff = useRef<string>(undefined);
  useCampaignAttributionTracking({
    pageType: PageType.Store,
    pageValue: rezeId,
    isLoaded: interactive,
    error,
  });

  useSignalEffect(() => {
    const title = shippingWarning.value?.title;
    // Each product that the user looks at brings the store anew.
    if (!title || title === warnedOf.current) return;
    warnedOf.current = title;
    showInfo(title);
  });
  useSignalEffect(() => {
    const id = reze.value?.id;
    if (!id || isVisited.current) return;
    isVisited.current = true;
    setTimeout(() => produceEventBusEvent("store_viewed", { id }), BEFORE_VIEWED);
  });
  useSignalEffect(() => {
    const webpageURL = reze.value?.shareUrl;
    if (!webpageURL || webpageURL === handedOff.current) return;
    handedOff.current = webpageURL;
    startHandoffActivity({ webpageURL });
  });
  const { id, name, visualTheme } = reze.value ?? {};
  usePrefetchSearch(id);
  if (!id || !name) return null;
  return (
    <TabBarContextSetter
      searchTargetType="reze_search"
      rezeId={id}
      rezeName={name}
      logoImageUrl={visualTheme?.logoImage?.url}
    />
  );
}
