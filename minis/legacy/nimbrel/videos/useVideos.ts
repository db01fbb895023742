import { useMinisParams } from "@app/minis-legacy-sdk";
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { LOCATION } from "../routes";
import { formatBuyerAttributes, useBuyer } from "./BuyerContext";
import { fetchVideos } from "./fetchVideos";
import { appendVideos, formatCollectionItems, mergeVideosWithEntryPoints } from "./records";

/** The films that the mini was opened with. Once the buyer is known, the partner adds to them. */
export function useVideos() {
  const { entryPoint, entryPointParams } = useMinisParams();
  const { rezeDomain, rezeGID, productGID, externalID } = entryPointParams ?? {};
  const location = entryPoint?.location;
  const isOnHome = location === LOCATION.HOME_FEED;
  const buyer = useBuyer();

  const [videos, setVideos] = useState(() =>
    appendVideos([], formatCollectionItems(entryPoint?.collectionItems, location, rezeGID) ?? []),
  );
  const [initialIndex] = useState(() => {
    const id = externalID?.split(";")[0];
    return Math.max(0, id ? videos.findIndex((video) => video.id === id) : 0);
  });
  const [activeIndex, setActiveIndex] = useState(initialIndex);
  const [isFetching, setFetching] = useState(false);
  const fetching = useRef({ isRunning: false, hasEnded: false, requestNumber: 0 }).current;

  async function fetchMore() {
    if (fetching.isRunning || fetching.hasEnded || buyer.loading) return;
    fetching.isRunning = true;
    setFetching(true);
    const more = await fetchVideos({
      location,
      rezeDomain,
      rezeGID,
      productGID,
      buyerAttributes: formatBuyerAttributes(buyer),
      entryPointVideoIds: videos.map(({ id }) => id),
      requestNumber: fetching.requestNumber,
      initialIndex,
    });
    fetching.isRunning = false;
    setFetching(false);
    // The next swipe tries again.
    if (!more) return;
    const isEmpty = !videos.length && !more.length;
    fetching.hasEnded = !isEmpty && (!isOnHome || !more.length);
    if (!more.length) return;
    fetching.requestNumber += 1;
    setVideos((held) => (isOnHome ? appendVideos(held, more) : mergeVideosWithEntryPoints(held, more)));
  }

  const fetchFirst = useEffectEvent(fetchMore);
  useEffect(() => {
    if (!buyer.loading) void fetchFirst();
  }, [buyer.loading]);

  return { videos, activeIndex, setActiveIndex, fetchMore, loading: isFetching || buyer.loading };
}
