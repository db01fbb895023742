import { useMinisParams } from "@app/minis-legacy-sdk";
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { LOCATION } from "../routes";
import { formatBuyerAttributes, useBuyer } from "./BuyerContext";
import { fetchVideos } from "./fetchVideos";
import { appendVideos, formatCollectionItems, mergeVideosWithEntryPoints, type VideoRecord } from "./records";

/** The films that the mini was opened with. Once the buyer is known, the partner adds to them. */
export function useVideos() {
  const { entryPoint, entryPointParams } = useMinisParams();
  const { rezeDomain, rezeGID, productGID, externalID } = entryPointParams ?? {};
  // A friend's link has no way in, and no store if it comes from the home feed.
  const location = entryPoint?.location ?? (rezeDomain ? undefined : LOCATION.HOME_FEED);
  const isOnHome = location === LOCATION.HOME_FEED;
  const pressedId = externalID?.split(";")[0];
  const buyer = useBuyer();

  const [videos, setVideos] = useState(() =>
    appendVideos([], formatCollectionItems(entryPoint?.collectionItems, location, rezeGID) ?? []),
  );
  const placeOfPressed = (among: readonly VideoRecord[]) =>
    Math.max(0, pressedId ? among.findIndex(({ id }) => id === pressedId) : 0);
  const [initialIndex] = useState(() => placeOfPressed(videos));
  const [activeIndex, setActiveIndex] = useState(initialIndex);
  // The first time it does so by itself.
  const [isFetching, setFetching] = useState(true);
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
    // The feed opens only now.
    if (!videos.length) setActiveIndex(placeOfPressed(more));
    setVideos((held) => (isOnHome ? appendVideos(held, more) : mergeVideosWithEntryPoints(held, more)));
  }

  const fetchFirst = useEffectEvent(fetchMore);
  useEffect(() => {
    if (!buyer.loading) void fetchFirst();
  }, [buyer.loading]);

  return { videos, activeIndex, setActiveIndex, fetchMore, loading: isFetching || buyer.loading };
}
