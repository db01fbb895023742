// Beacons: the partner learns what shoppers press.
import { useMinisParams } from "@app/minis-legacy-sdk";
import { profileOf, useFetch } from "../items/useFetch";
import { useProcessedMinisParams } from "../items/useProcessedMinisParams";

const sources: { readonly [location: string]: string | undefined } = {
  PRODUCT_PAGE: "tovo_minis_ppg",
  STORE_PAGE: "tovo_minis_store_page_gallery",
  HOME_FEED: "tovo_minis_home_feed",
};

type Message = Record<string, unknown>;

/** Gives what tells of an event at the store that the mini was opened for. */
export function useTracking(event: string) {
  const { rezeDomain } = useProcessedMinisParams();
  const send = useMultiRezeTracking(event);
  return (message: Message) => send(rezeDomain, message);
}

/** The same for any store. */
export function useMultiRezeTracking(event: string) {
  const { entryPoint } = useProcessedMinisParams();
  const fetchPath = useFetch();
  const throwOnDev = useThrowOnDev();
  return (rezeDomain: string | undefined, message: Message) => {
    if (!rezeDomain) return throwOnDev("rezeDomain is required");
    if (!entryPoint) return throwOnDev("entryPoint is required");
    const source = sources[entryPoint.location];
    if (!source) return throwOnDev("entryPoint location must be HOME_FEED, PRODUCT_PAGE or STORE_PAGE");
    return fetchPath(`widgets/beacon/${profileOf(rezeDomain)}`, {
      method: "POST",
      body: JSON.stringify({ event, message: { ...message, source } }),
    });
  };
}

/** Gives what tells the partner's developers of a mistake. Shoppers hear nothing of it. */
export function useThrowOnDev() {
  const { environment } = useMinisParams();
  return (message: string): undefined => {
    if (environment === "development") throw new Error(message);
  };
}
